import axios, { isAxiosError } from 'axios';

import { networkLog } from '@/core/networkLog';
import { isMultipart, type MultipartBody } from '@/core/request/multipart';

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
    const config: HttpConfig = { url, method: method.toLowerCase(), headers, data: body };
    const noteEnd = networkLog.begin(config.method ?? '', url);
    try {
      const answer = await axios.request<T>({
        url,
        method,
        headers: allowedHeaders(headers),
        data: isMultipart(body) ? await toFormData(body) : body,
        transformRequest: [(data) => data],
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
