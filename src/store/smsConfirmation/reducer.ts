import { combineReducers } from '@/core/store/combineReducers';
import { SMS_CONFIRMATION_FLUSH } from '@/core/store/actionTypes';
import { createReducer, createSubmitReducer, onFailed } from '@/core/store/reducerToolkit';
import { t } from '@/core/texts/i18n';
import { ofPhone } from '@/core/store/slice';
import { login, registration } from '@/store/sessionRequests';
import { phoneAndName } from '@/store/shop/shopRequests';
import { codeRequest } from '@/store/smsConfirmation/codeRequest';

/** The request of a login code, and the login or registration that follows it. */
const reducer = combineReducers({
  errorMsg: createReducer<string>(
    '',
    onFailed(registration, (_state, error) => error?.msg || t('start.reg_error')),
    onFailed(login, (_state, error) => error?.msg || t('start.auth_error')),
    { [SMS_CONFIRMATION_FLUSH]: () => '' },
  ),
  status: createSubmitReducer(codeRequest, {}, SMS_CONFIRMATION_FLUSH),
  updateStatus: createSubmitReducer([phoneAndName, registration, login]),
});

export const smsConfirmation = ofPhone(reducer);
