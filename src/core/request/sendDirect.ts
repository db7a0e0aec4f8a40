import type { Envelope } from '@/core/request/envelope';
import { generateHashedURI } from '@/core/request/generateHashedURI';
import { getConnectionConfig } from '@/core/request/getConnectionConfig';
import { sendHttp } from '@/platform/http';
import type { HttpAnswer, HttpFailure, HttpRequest } from '@/platform/http/types';

interface DirectRequest {
  /** The whole address with its query, still unsigned. */
  url: string;
  method?: 'get' | 'post';
  headers?: Record<string, string>;
  data?: HttpRequest['data'];
}

/** A refusal in the marketplace's own form is an answer, whatever its HTTP status; anything else has failed. */
function readRefusal<T>(failure: HttpFailure): HttpAnswer<Envelope<T>> {
  const { response, config } = failure;
  const data = response?.data as Envelope<T> | undefined;
  if (!response || !Array.isArray(data?.errors)) throw failure;
  return { data, status: response.status, config };
}

/**
 * Signs and sends a request that its action creator builds itself. A body that is no envelope counts as no answer: it
 * comes from something between the phone and the server.
 */
export async function sendDirect<T>({ url, method = 'get', headers, data }: DirectRequest) {
  const answer = await sendHttp<Envelope<T>>({
    url: generateHashedURI(url),
    method,
    headers: getConnectionConfig(headers).headers,
    data,
  }).catch(readRefusal<T>);
  if (typeof answer.data !== 'object' || answer.data === null || Array.isArray(answer.data)) {
    throw new Error('The answer is no envelope');
  }
  return answer;
}
