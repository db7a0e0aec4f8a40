import { createSendHttp } from './createSendHttp';
import { multipart } from './multipart';

const sent: { headers: Record<string, string>; body?: unknown }[] = [];
let reply: { status: number; text: string } | undefined;

class FakeRequest {
  status = 0;
  responseText = '';
  upload = {};
  headers: Record<string, string> = {};
  onload = () => undefined;
  onerror = () => undefined;
  open() {}
  setRequestHeader(name: string, value: string) {
    this.headers[name] = value;
  }
  send(body?: unknown) {
    sent.push({ headers: this.headers, body });
    this.status = reply?.status ?? 0;
    this.responseText = reply?.text ?? '';
    if (reply) this.onload();
    else this.onerror();
  }
}

const form = { isForm: true } as unknown as FormData;
const sendHttp = createSendHttp({ toFormData: async () => form, allowedHeaders: (headers) => headers });
const original = globalThis.XMLHttpRequest;

beforeAll(() => {
  globalThis.XMLHttpRequest = FakeRequest as never;
});
afterAll(() => {
  globalThis.XMLHttpRequest = original;
});

const post = {
  url: 'https://shop.example/',
  method: 'POST',
  headers: { 'Content-Type': 'a/form' },
  data: 'a=1',
};
const config = { ...post, method: 'post' };

test.each([
  ['JSON', { status: 200, text: '{"status":1}' }, { data: { status: 1 }, status: 200, config }],
  ['null', { status: 200, text: 'null' }, { data: 'null', status: 200, config }],
  ['a page of some gateway', { status: 200, text: '<html>' }, { data: '<html>', status: 200, config }],
])('an answer with %s', async (_, given, expected) => {
  reply = given;
  expect(await sendHttp(post)).toEqual(expected);
});

test.each([
  [
    'a refusal',
    { status: 500, text: '{"a":1}' },
    {
      message: 'Request failed with status code 500',
      response: { status: 500, data: { a: 1 } },
      config,
    },
  ],
  ['no answer', undefined, { message: 'Network Error', config }],
])('%s fails', async (_, given, expected) => {
  reply = given;
  await expect(sendHttp(post)).rejects.toEqual(expected);
});

test('a GET has no body, and a form with files names its own type', async () => {
  reply = { status: 200, text: '{}' };
  await sendHttp({ ...post, method: 'get' });
  await sendHttp({ ...post, data: multipart([]) });
  const [get, files] = sent.slice(-2);
  expect(get.body).toBeUndefined();
  expect(files.body).toBe(form);
  expect(files.headers).not.toHaveProperty('Content-Type');
});
