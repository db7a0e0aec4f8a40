import { createSendHttp } from './createSendHttp';

/** Sends one request. Any status outside 200 to 299, and no answer at all, fails with an `HttpFailure`. */
export const sendHttp = createSendHttp({
  async toFormData({ multipart }) {
    const form = new FormData();
    for (const part of multipart) {
      if ('file' in part) {
        const content = await (await fetch(part.file.uri)).blob();
        form.append(part.name, new File([content], part.file.name, { type: part.file.type }));
      } else {
        form.append(part.name, part.value);
      }
    }
    return form;
  },
  // A browser names itself and refuses to be renamed.
  allowedHeaders: ({ 'User-Agent': _refused, ...headers }) => headers,
});
