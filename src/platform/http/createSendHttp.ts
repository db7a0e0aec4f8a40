import { isMultipart, type MultipartBody } from './multipart';
import { networkLog } from './networkLog';
import { serverClock } from './serverClock';
import type { HttpAnswer, HttpConfig, HttpFailure, HttpRequest } from './types';

/** What differs between a phone and a browser. */
interface Platform {
  toFormData(body: MultipartBody): Promise<FormData>;
  allowedHeaders(headers: Record<string, string>): Record<string, string>;
}

/** What isn't JSON, or says null, comes from something between the phone and the server: it stays a text. */
function parse(text: string): unknown {
  try {
    return JSON.parse(text) ?? text;
  } catch {
    return text;
  }
}

/** After so long without a sign of life a connection counts as lost. An iPhone gives up by itself, Android never does. */
const PATIENCE = 60_000;

/** Resolves with any answer, and rejects only when none came. */
const exchange = (
  { url, method, onProgress }: HttpRequest,
  headers: Record<string, string>,
  body?: string | FormData,
) =>
  new Promise<{ status: number; data: unknown }>((resolve, reject) => {
    const request = new XMLHttpRequest();
    const askedAt = Date.now();
    request.open(method.toUpperCase(), url);
    Object.entries(headers).forEach(([name, value]) => request.setRequestHeader(name, value));
    let giveUp: ReturnType<typeof setTimeout>;
    const hear = () => {
      clearTimeout(giveUp);
      giveUp = setTimeout(() => request.abort(), PATIENCE);
    };
    const fail = () => {
      clearTimeout(giveUp);
      reject();
    };
    if (body) {
      request.upload.onprogress = ({ loaded, total }) => {
        hear();
        onProgress?.(total ? loaded / total : 0);
      };
    }
    request.onprogress = hear;
    request.onload = () => {
      clearTimeout(giveUp);
      const data = parse(request.responseText);
      // Something between the phone and the server may have no idea of the time.
      if (typeof data === 'object') serverClock.hear(request.getAllResponseHeaders(), askedAt);
      resolve({ status: request.status, data });
    };
    request.onerror = fail;
    request.onabort = fail;
    request.ontimeout = fail;
    hear();
    request.send(body);
  });

/** A form with files brings its own type, which says where its parts begin. */
const withoutType = ({ 'Content-Type': _type, ...headers }: Record<string, string>) => headers;

export const createSendHttp =
  ({ toFormData, allowedHeaders }: Platform) =>
  async <T>(request: HttpRequest): Promise<HttpAnswer<T>> => {
    const { url, headers } = request;
    const method = request.method.toLowerCase();
    // A browser refuses any body with a GET, also an empty one.
    const data = method === 'get' ? undefined : request.data;
    const config: HttpConfig = { url, method, headers, data };
    // A photo that can't be read fails here: that is no lost connection.
    const body = isMultipart(data) ? await toFormData(data) : data;
    const sent = { Accept: 'application/json, text/plain, */*', ...allowedHeaders(headers) };

    const noteEnd = networkLog.begin(method, url);
    const answer = await exchange(request, isMultipart(data) ? withoutType(sent) : sent, body).catch(
      () => undefined,
    );
    noteEnd(answer?.status, answer?.data);

    if (answer && answer.status >= 200 && answer.status <= 299) {
      return { data: answer.data as T, status: answer.status, config };
    }
    const failure: HttpFailure = answer
      ? { message: `Request failed with status code ${answer.status}`, response: answer, config }
      : { message: 'Network Error', config };
    throw failure;
  };
