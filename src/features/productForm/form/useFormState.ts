import { createContext, useContext } from 'react';

import type { FormState } from './createFormState';

export const FormStateContext = createContext<FormState | undefined>(undefined);

/** The whole form, for a block that needs more than its own fields when something is pressed. */
export function useFormState(): FormState {
  const form = useContext(FormStateContext);
  if (!form) throw new Error('Only a product form has fields');
  return form;
}
