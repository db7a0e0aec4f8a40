import { envConfig } from '@/core/config/envConfig';
import { i18n } from '@/core/texts/i18n';
import { encodeForm } from '@/core/request/encodeForm';
import { isSuccessfulResponse, type ApiAnswer } from '@/core/request/envelope';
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

interface Listed {
  items?: unknown;
}

/**
 * Reads the pages that a list shows already as if they were one: none of them is missing while the others come. When one
 * fails, all of them do.
 */
export async function fetchPages<T extends Listed>(
  count: number,
  read: (page: number) => Promise<ApiAnswer<T>>,
): Promise<ApiAnswer<T>> {
  const answers = await Promise.all(Array.from({ length: count }, (_, index) => read(index + 1)));
  const failed = answers.find((payload) => !isSuccessfulResponse({ payload }) || !payload.data.result?.items);
  if (failed) return failed;
  const [{ data, ...first }] = answers;
  const items = answers.flatMap((answer) => Object.values(answer.data.result!.items as unknown[]));
  return { ...first, data: { ...data, result: { ...data.result!, items } } };
}
