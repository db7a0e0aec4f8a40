import type { ComponentType } from 'react';

import { useHeaderSubmit, type HeaderSubmitForm } from './useHeaderSubmit';

/** Ties a form's screen to its header, by the properties that tell the form's state. */
export function withHeaderSubmit<Props extends object>(Wrapped: ComponentType<Props>) {
  return function HeaderSubmitScreen({ onSuccess, ...rest }: Props & HeaderSubmitForm) {
    useHeaderSubmit({ ...rest, onSuccess });
    return <Wrapped {...(rest as unknown as Props)} />;
  };
}
