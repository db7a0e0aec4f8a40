interface FilePart {
  uri: string;
  /** The media type, for example image/jpeg. */
  type: string;
  name: string;
}

export type MultipartPart = { name: string; value: string } | { name: string; file: FilePart };

/**
 * A body with files, kept as a plain list until it is sent: two of them can be compared, which the browser's own
 * form objects can't.
 */
export interface MultipartBody {
  multipart: MultipartPart[];
}

export const multipart = (parts: MultipartPart[]): MultipartBody => ({ multipart: parts });

export const isMultipart = (data: unknown): data is MultipartBody =>
  typeof data === 'object' && data !== null && 'multipart' in data;
