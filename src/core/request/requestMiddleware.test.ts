import { createRequestMiddleware } from '@/core/request/requestMiddleware';
import type { AppAction, RequestPayload } from '@/core/store/types';
import { sendHttp } from '@/platform/http';
import { multipart } from '@/platform/http/multipart';

jest.mock('@/platform/http', () => ({ sendHttp: jest.fn(async () => ({ data: { status: 1 } })) }));

const sent = sendHttp as jest.Mock;
const context = {
  session: { id: 5, token: 'tok' },
  bases: { URL: 'https://api.example/api2/', APIS: 'https://apis.example/shopapp/' },
  attribution: { adid: 'a1', idfa: '', googleAdid: 'g1' },
};

let dispatch: (payload: RequestPayload) => unknown;
let passed: AppAction[];

beforeEach(() => {
  jest.useFakeTimers();
  sent.mockClear();
  passed = [];
  const step = createRequestMiddleware(() => context)({ dispatch: jest.fn(), getState: () => ({}) });
  const handle = step((action) => passed.push(action));
  dispatch = (payload) => handle({ type: 'x', payload });
});

afterEach(() => jest.useRealTimers());

const A: RequestPayload = { endpoint: 'shop/', data: 'a=1' };
const B: RequestPayload = { endpoint: 'shop/', data: 'a=2' };
const photo = (uri: string): RequestPayload => ({
  endpoint: 'manager/update/',
  data: multipart([{ name: 'photo', file: { uri, type: 'image/png', name: 'photo' } }]),
});
const place = (lat: number): RequestPayload => ({
  endpoint: 'manager/saveLocation/',
  data: `lat=${lat}`,
  allowMultiple: true,
});
const permission: RequestPayload = { endpoint: 'manager/saveGeoStatus/' };

test('what was refused is sent again at once', async () => {
  sent.mockResolvedValueOnce({ data: { status: 0, errors: [{ code: 1, msg: 'No' }] } });
  await Promise.all([dispatch(A), dispatch(A)]);
  expect(sent).toHaveBeenCalledTimes(1);
  dispatch(A);
  expect(sent).toHaveBeenCalledTimes(2);
});

test.each<[string, [at: number, payload: RequestPayload][], number]>([
  [
    'a repeat within two seconds is dropped',
    [
      [0, A],
      [1999, { ...A }],
    ],
    1,
  ],
  [
    'a repeat after two seconds is sent',
    [
      [0, A],
      [2000, A],
    ],
    2,
  ],
  [
    'a dropped repeat does not lengthen the wait',
    [
      [0, A],
      [1500, A],
      [2100, A],
    ],
    2,
  ],
  [
    'only the last request counts',
    [
      [0, A],
      [1, B],
      [2, A],
    ],
    3,
  ],
  [
    'an allowed repeat is sent',
    [
      [0, A],
      [1, { ...A, allowMultiple: true }],
      [2, { ...A, allowMultiple: true }],
    ],
    3,
  ],
  [
    'another photo is another request',
    [
      [0, photo('1.png')],
      [1, photo('2.png')],
    ],
    2,
  ],
  [
    'places pass once in two seconds, whatever they are',
    [
      [0, place(1)],
      [1000, place(2)],
      [2000, place(3)],
    ],
    2,
  ],
  [
    'each report has a gate of its own',
    [
      [0, place(1)],
      [1, permission],
      [2, permission],
    ],
    2,
  ],
])('%s', async (_, calls, count) => {
  const start = Date.now();
  for (const [at, payload] of calls) {
    jest.setSystemTime(start + at);
    dispatch(payload);
  }
  expect(sent).toHaveBeenCalledTimes(count);
  expect(passed).toHaveLength(count);
});

test('a dropped request resolves with nothing', async () => {
  dispatch(A);
  await expect(dispatch(A)).resolves.toBeUndefined();
});

test.each<[string, RequestPayload, string]>([
  ['without a query', { endpoint: 'shop/' }, 'https://api.example/api2/shop/?lang=en&'],
  ['with a query', { endpoint: 'order/?id=7' }, 'https://api.example/api2/order/?id=7&lang=en&'],
  ['on the second base', { endpoint: 'chat/', useAPIS: true }, 'https://apis.example/shopapp/chat/?lang=en&'],
  ['with a number sign', { endpoint: 'a/?q=#5' }, 'https://api.example/api2/a/?q=%235&lang=en&'],
])('an endpoint %s gets the session and the signature', (_, payload, start) => {
  dispatch(payload);
  const [{ url }] = sent.mock.calls[0];
  expect(url.slice(0, start.length)).toBe(start);
  expect(url.slice(start.length)).toMatch(/^token=tok&m_id=5&partner_id=101[67]&hash=[0-9a-f]{32}$/);
});

test('known attribution ids travel as headers and win over the request’s own', () => {
  dispatch({ ...A, headers: { 'Content-Type': 'application/json', 'adjust-device-id': 'mine' } });
  const [{ headers }] = sent.mock.calls[0];
  expect(headers).toMatchObject({
    'Content-Type': 'application/json',
    'adjust-device-id': 'a1',
    'google-adid': 'g1',
  });
  expect(headers).not.toHaveProperty('idfa');
});
