import type { ComponentType } from 'react';

import { useModals, type Modals } from './useModals';

interface Ids {
  modalUIDs?: readonly string[];
}

/** Hands a screen the visibility of its own notices, given their ids here or as the property `modalUIDs`. */
export function withModal<Props extends object>(
  Wrapped: ComponentType<Props & Modals>,
  ids: readonly string[] = [],
) {
  return function ModalScreen({ modalUIDs = [], ...rest }: Props & Ids) {
    const modals = useModals(ids.length > 0 ? ids : modalUIDs);
    return <Wrapped {...(rest as unknown as Props)} {...modals} />;
  };
}
