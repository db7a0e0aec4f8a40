import { generateHashedURI } from '@/core/request/generateHashedURI';
import { getConnectionConfig } from '@/core/request/getConnectionConfig';
import type { Envelope } from '@/core/request/envelope';
import { sendHttp } from '@/platform/http';
import type { HttpAnswer, HttpRequest } from '@/platform/http/types';

export interface DirectRequest {
  /** The whole address with its query, still unsigned. */
  url: string;
  method?: 'get' | 'post';
  headers?: Record<string, string>;
  data?: HttpRequest['data'];
}

/**
 * Signs and sends a request that its action creator builds itself. A body that isn't JSON counts as no answer: it
 * comes from something between the phone and the server.
 */
export async function sendDirect<T>({ url, method = 'get', headers, data }: DirectRequest) {
  const answer: HttpAnswer<Envelope<T>> = await sendHttp<Envelope<T>>({
    url: generateHashedURI(url),
    method,
    headers: getConnectionConfig(headers).headers,
    data,
  });
  if (typeof answer.data !== 'object' || answer.data === null) throw new Error('The answer is not JSON');
  return answer;
}
