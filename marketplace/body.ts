import type { IncomingMessage } from 'node:http';
import qs from 'qs';

import type { UploadedFile } from './api';
import type { Fields } from './Fields';
import { storeFile } from './files';

const QUERY_LIMITS = { depth: 20, arrayLimit: 1000, parameterLimit: 100_000 };

export const parseForm = (text: string) => qs.parse(text, QUERY_LIMITS) as Fields;

async function readAll(message: IncomingMessage): Promise<Buffer<ArrayBuffer>> {
  const chunks: Buffer[] = [];
  for await (const chunk of message) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
}

/** Said here because the types at hand describe a phone's forms, which can't be read. */
type FormParts = Iterable<[string, string | File]>;

type Body = { body: Fields; files: UploadedFile[] };

export async function readBody(message: IncomingMessage): Promise<Body> {
  const content = await readAll(message);
  const type = message.headers['content-type'] ?? '';
  if (!content.length) return { body: {}, files: [] };
  if (type.startsWith('application/json')) {
    return { body: JSON.parse(content.toString()) as Fields, files: [] };
  }
  if (!type.startsWith('multipart/form-data')) {
    return { body: parseForm(content.toString()), files: [] };
  }

  const form: unknown = await new Response(content, { headers: { 'content-type': type } }).formData();
  const pairs: string[] = [];
  const files: UploadedFile[] = [];
  for (const [field, value] of form as FormParts) {
    if (typeof value === 'string') {
      // Bracketed names mean the same here as in a plain form.
      pairs.push(`${encodeURIComponent(field)}=${encodeURIComponent(value)}`);
    } else {
      const data = Buffer.from(await value.arrayBuffer());
      files.push({ field, name: value.name, type: value.type, url: storeFile(value.type, data) });
    }
  }
  return { body: parseForm(pairs.join('&')), files };
}
