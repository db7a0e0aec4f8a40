import { createReducer } from '@/core/store/reducerToolkit';
import { ofPhone } from '@/core/store/slice';

export interface RegistrationState {
  /** The number that the registration starts from. */
  phone: string;
}

const reducer = createReducer<RegistrationState>({ phone: '' }, {});

export const registration = ofPhone(reducer);
