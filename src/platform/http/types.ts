import type { MultipartBody } from './multipart';

export interface HttpRequest {
  url: string;
  method: string;
  headers: Record<string, string>;
  data?: string | MultipartBody;
  onProgress?: (share: number) => void;
}

/** The request as sent, which its answer carries. */
export interface HttpConfig {
  url?: string;
  method?: string;
  headers?: Record<string, string>;
  data?: string | MultipartBody;
}

export interface HttpAnswer<T = unknown> {
  data: T;
  status: number;
  config: HttpConfig;
}

/** `response` is absent when no answer came; `message` is "Network Error" then, on every platform. */
export interface HttpFailure {
  message: string;
  response?: { status: number; data?: unknown };
  config: HttpConfig;
}
