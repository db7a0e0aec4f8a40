import axios, { isAxiosError } from 'axios';

import { isMultipart, type MultipartBody } from './multipart';
import { networkLog } from './networkLog';
import type { HttpAnswer, HttpConfig, HttpFailure, HttpRequest } from './types';

/** What differs between a phone and a browser. */
interface Platform {
  toFormData(body: MultipartBody): Promise<FormData>;
  allowedHeaders(headers: Record<string, string>): Record<string, string>;
}

export const sendWithAxios =
  ({ toFormData, allowedHeaders }: Platform) =>
  async <T>(request: HttpRequest): Promise<HttpAnswer<T>> => {
    const { url, method, headers, onProgress } = request;
    // A browser refuses any body with a GET, also an empty one.
    const body = method.toLowerCase() === 'get' ? undefined : request.data;
    // A photo that can't be read fails here: that is no lost connection.
    const data = isMultipart(body) ? await toFormData(body) : body;
    const config: HttpConfig = { url, method: method.toLowerCase(), headers, data: body };
    const noteEnd = networkLog.begin(config.method ?? '', url);
    try {
      const answer = await axios.request<T>({
        url,
        method,
        headers: allowedHeaders(headers),
        data,
        transformRequest: [(ready) => ready],
        onUploadProgress: onProgress && ((event) => onProgress(event.progress ?? 0)),
      });
      noteEnd(answer.status, answer.data);
      return { data: answer.data, status: answer.status, config };
    } catch (error) {
      const response = isAxiosError(error) ? error.response : undefined;
      noteEnd(response?.status, response?.data);
      const failure: HttpFailure = {
        message: response ? String((error as Error).message) : 'Network Error',
        ...(response && { response: { status: response.status, data: response.data } }),
        config,
      };
      throw failure;
    }
  };
