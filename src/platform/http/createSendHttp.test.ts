import { sendHttp as sendFromPhone } from '.';
import { createSendHttp } from './createSendHttp';
import { multipart } from './multipart';
import { serverClock } from './serverClock';

const sent: { headers: Record<string, string>; body?: unknown }[] = [];
let reply: { status: number; text: string } | 'silence' | undefined;
let last: FakeRequest;
let writtenAt: Date | null = null;

class FakeRequest {
  status = 0;
  responseText = '';
  upload: { onprogress?: (event: object) => void } = {};
  headers: Record<string, string> = {};
  onload = () => undefined;
  onerror = () => undefined;
  onabort = () => undefined;
  abort() {
    this.onabort();
  }
  open() {}
  getAllResponseHeaders = () => writtenAt && `server: shop\r\nDate: ${writtenAt.toUTCString()}\r\n`;
  setRequestHeader(name: string, value: string) {
    this.headers[name] = value;
  }
  send(body?: unknown) {
    sent.push({ headers: this.headers, body });
    if (typeof reply === 'object') Object.assign(this, { status: reply.status, responseText: reply.text });
    last = this;
    if (reply === 'silence') return;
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

test('a phone keeps no answer on its disk', async () => {
  reply = { status: 200, text: '{}' };
  await sendFromPhone(post);
  expect(sent.at(-1)?.headers).toMatchObject({ 'Cache-Control': 'no-store', 'Content-Type': 'a/form' });
});

test('a connection that says nothing for a minute is lost, counted from the last byte that went', async () => {
  jest.useFakeTimers();
  reply = 'silence';
  const ended = jest.fn();
  const answer = sendHttp(post).catch(ended);
  await jest.advanceTimersByTimeAsync(50_000);
  last.upload.onprogress?.({ loaded: 1, total: 2 });
  await jest.advanceTimersByTimeAsync(59_000);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  await answer;
  expect(ended).toHaveBeenCalledWith(expect.objectContaining({ message: 'Network Error' }));
  jest.useRealTimers();
});

describe('the time', () => {
  const NOON = Date.UTC(2026, 4, 5, 12);
  const MINUTE = 60_000;

  beforeEach(() => jest.useFakeTimers({ now: NOON }));
  afterEach(() => {
    jest.useRealTimers();
    writtenAt = null;
  });

  test.each([
    ['a phone that is two hours behind', 120, '{}', 120],
    ['a phone that is five minutes ahead', -5, '{}', -5],
    ['a phone that is right but for seconds', 0.5, '{}', 0],
    ['the page of a gateway without a clock', -5000, '<html>', 0],
  ])('%s', async (_, minutes, text, corrected) => {
    reply = { status: 200, text };
    writtenAt = new Date(NOON + minutes * MINUTE);
    await sendHttp(post);
    expect(serverClock.now() - NOON).toBe(corrected * MINUTE);
  });

  test('an answer that was long on its way tells nothing of the clock', async () => {
    reply = 'silence';
    writtenAt = new Date(NOON);
    const answer = sendHttp(post);
    await Promise.resolve();
    Object.assign(last, { status: 200, responseText: '{}' });
    jest.setSystemTime(NOON + 10 * MINUTE);
    last.onload();
    await answer;
    expect(serverClock.now()).toBe(NOON + 10 * MINUTE);
  });
});
