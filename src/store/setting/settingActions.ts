import { SETTING_CHANGE_DEV_BRANCH } from '@/core/store/actionTypes';
import { crashLog } from '@/core/start/crashLog';
import { envConfig } from '@/core/config/envConfig';
import { i18n } from '@/core/texts/i18n';
import { generateHashedURI } from '@/core/request/generateHashedURI';
import { toSafeJSON, toSecretFreeJSON } from '@/core/request/redact';
import { sendDirect } from '@/core/request/sendDirect';
import { device } from '@/platform/device';
import * as sessionActions from '@/store/auth/sessionActions';
import { serverSettings } from '@/store/sessionRequests';
import { getAPIConfig } from '@/store/setting/selectors';
import type { AppThunk } from '@/store/types';

/** Asks for what the server decides for this run: domain, live channel, map provider and more. */
export const fetchInfo = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const url =
    `${getAPIConfig(getState()).APIS}setting/init/?lang=${i18n.language}` +
    `&countryCode=${device.countryCode}&partner_id=${envConfig.hashConfig.partner_id}`;
  const signedURL = generateHashedURI(url);
  const request = sendDirect({ url }).then(
    ({ data, status }) => {
      crashLog.log(`SETTING INIT response status: ${status}`);
      crashLog.log(`SETTING INIT response: ${toSecretFreeJSON(data) || 'empty'}`);
      return { data, config: { url: signedURL, method: 'get' } };
    },
    (error) => {
      crashLog.set('SETTING INIT error', error?.message || toSafeJSON(error));
      crashLog.recordError(error instanceof Error ? error : new Error(error?.message));
      throw { config: { url: signedURL, method: 'GET' } };
    },
  );
  return dispatch(serverSettings.during(request)).catch(() => undefined);
};

/** Switches a development build to another branch of the marketplace. */
export const changeDevBranch =
  (devBranch: string): AppThunk<unknown> =>
  (dispatch) => {
    dispatch({ type: SETTING_CHANGE_DEV_BRANCH, payload: { devBranch } });
    return dispatch(sessionActions.logout());
  };
