import { createSendHttp } from './createSendHttp';

/** Sends one request. Any status outside 200 to 299, and no answer at all, fails with an `HttpFailure`. */
export const sendHttp = createSendHttp({
  async toFormData({ multipart }) {
    const form = new FormData();
    multipart.forEach((part) =>
      // The phone's own form takes a file as its address, type and name.
      form.append(part.name, 'file' in part ? (part.file as unknown as Blob) : part.value),
    );
    return form;
  },
  // Android would keep the answer, and the session's token with its address, on the disk.
  allowedHeaders: (headers) => ({ ...headers, 'Cache-Control': 'no-store' }),
});
