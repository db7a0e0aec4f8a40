import { memo, type ComponentType } from 'react';

import { usePullUp, type PullUpValue } from './context';

interface WithPullUp {
  pullUp: PullUpValue;
}

/** Hands a component the operations of `usePullUp` as its property `pullUp`. */
export function withPullUp<Props extends object>(Wrapped: ComponentType<Props & WithPullUp>) {
  return memo(function PullUpConsumer(props: Props) {
    const pullUp = usePullUp();
    return <Wrapped {...props} pullUp={pullUp} />;
  });
}
