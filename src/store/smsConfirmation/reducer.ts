import { combineReducers } from 'redux';

import {
  AUTH_LOGIN,
  REGISTRATION_SUBMIT,
  SHOP_PHONE_AND_NAME_UPDATE,
  SMS_CONFIRMATION_FLUSH,
  SMS_CONFIRMATION_REQUEST,
} from '@/core/store/actionTypes';
import { t } from '@/core/texts/i18n';
import { createReducer, createSubmitReducer, rejected } from '@/core/store/reducerToolkit';
import { getFirstError } from '@/core/request/envelope';

/** The request of a login code, and the login or registration that follows it. */
export const smsConfirmation = combineReducers({
  errorMsg: createReducer<string>('', {
    [rejected(REGISTRATION_SUBMIT)]: (_state, action) => getFirstError(action)?.msg || t('start.reg_error'),
    [rejected(AUTH_LOGIN)]: (_state, action) => getFirstError(action)?.msg || t('start.auth_error'),
    [SMS_CONFIRMATION_FLUSH]: () => '',
  }),
  status: createSubmitReducer(SMS_CONFIRMATION_REQUEST, {}, SMS_CONFIRMATION_FLUSH),
  updateStatus: createSubmitReducer([SHOP_PHONE_AND_NAME_UPDATE, REGISTRATION_SUBMIT, AUTH_LOGIN]),
});
