import { createReducer } from '@/core/store/reducerToolkit';

export interface RegistrationState {
  /** The number that the registration starts from. */
  phone: string;
}

export const registration = createReducer<RegistrationState>({ phone: '' }, {});
