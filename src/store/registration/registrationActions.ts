import { appConfig } from '@/core/config/appConfig';
import { envConfig } from '@/core/config/envConfig';
import { i18n } from '@/core/texts/i18n';
import { registration } from '@/store/sessionRequests';
import { encodeForm } from '@/core/request/encodeForm';
import { attributionHeaders } from '@/core/request/requestMiddleware';
import { sendDirect } from '@/core/request/sendDirect';
import { device } from '@/platform/device';
import { getAdjustCluster, getAdjustInfo } from '@/store/adjust/selectors';
import { EVENTS, trackSessionEvent } from '@/store/attributionEvents';
import { inTurn } from '@/store/auth/inTurn';
import type { SessionResult } from '@/store/sessionTypes';
import { getAPIConfig } from '@/store/setting/selectors';
import * as codeActions from '@/store/smsConfirmation/codeActions';
import type { AppThunk } from '@/store/types';

const sendCode =
  (phone: string, code: string, recreate: boolean): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const state = getState();
    const request = sendDirect<SessionResult>({
      url:
        `${getAPIConfig(state).URL}shop/register2/?lang=${i18n.language}&app=${appConfig.id}` +
        `&partner_id=${envConfig.hashConfig.partner_id}`,
      method: 'post',
      headers: {
        'Content-Type': 'application/x-www-form-urlencoded',
        ...attributionHeaders(getAdjustInfo(state)),
      },
      data: encodeForm({
        type: 'lazy',
        phone: phone.replace(/\D/g, ''),
        code,
        recreate: recreate ? 1 : 0,
        country_code: device.countryCode || undefined,
      }),
    }).then(
      ({ data, config }) => {
        trackSessionEvent(EVENTS.registration, data.result, getAdjustCluster(getState()));
        return { data, config: { method: 'POST', url: config.url } };
      },
      () => {
        // Said on the code screen, as for a login.
        throw undefined;
      },
    );
    return dispatch(registration.during(request)).catch(() => undefined);
  };

/** Opens a shop for a phone number and the code that it was sent; the answer is a session. */
export const submitCode = (phone: string, code: string, recreate = false) =>
  inTurn(sendCode(phone, code, recreate));

/** Asks for a code and opens the screen that takes it. */
export const request =
  (phone: string, useWA = false, recreate = false): AppThunk<Promise<void> | void> =>
  (dispatch) => {
    if (!phone) return;
    const onSubmit = (code: string) => dispatch(submitCode(phone, code, recreate));
    return dispatch(codeActions.request({ phone, type: 'reg', onSubmit, isLogin: recreate, useWA }));
  };
