import { envConfig } from '@/core/config/envConfig';
import { i18n } from '@/core/texts/i18n';
import { encodeForm } from '@/core/request/encodeForm';
import type { ApiAnswer } from '@/core/request/envelope';
import { sendDirect } from '@/core/request/sendDirect';
import { getAuthID, getAuthToken } from '@/store/auth/selectors';
import { getAPIConfig } from '@/store/setting/selectors';
import type { RootState } from '@/store/types';

/**
 * Reads from the main base past the request middleware: nothing is dropped as a repeat, and a lost connection fails
 * this request alone instead of sending the whole app offline.
 */
export const fetchDirectly = <T>(
  state: RootState,
  endpoint: string,
  query: Record<string, string | number | string[]>,
): Promise<ApiAnswer<T>> => {
  const fields = {
    ...query,
    m_id: getAuthID(state),
    token: getAuthToken(state),
    lang: i18n.language,
    partner_id: envConfig.hashConfig.partner_id,
  };
  return sendDirect<T>({
    url: `${getAPIConfig(state).URL}${endpoint}?${encodeForm(fields)}`,
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
  }).then(
    ({ data }) => ({ data, config: {} }),
    // The app goes offline by the words of the original failure.
    () => Promise.reject(new Error(`No answer from ${endpoint}`)),
  );
};
