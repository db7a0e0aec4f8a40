import { redactURL, toSafeJSON } from '@/core/request/redact';

const URL = 'https://api.example/api2/a/?hash_tag=1&token=SECRET&code=SECRET&m_id=5&hash=SECRET';

test('a URL keeps everything but its secret values', () => {
  expect(redactURL(URL)).toBe('https://api.example/api2/a/?hash_tag=1&token=&code=&m_id=5&hash=');
});

test.each([
  ['a login answer', { payload: { data: { result: { m_id: 5, token: 'SECRET' } }, config: {} } }],
  ['the restored state', { payload: { auth: { id: 5, token: 'SECRET' } } }],
  ['an answer with its request', { payload: { data: {}, config: { url: URL, data: 'card=SECRET' } } }],
  ['a request', { payload: { endpoint: 'finance/card/', data: 'card=SECRET' } }],
  ['a request to repeat', { meta: { retry: { action: 'login', params: ['SECRET', 'SECRET'] } } }],
  ['a push token', { fcm_token: 'SECRET' }],
  ['an address inside a text', { message: `GET ${URL} failed` }],
])('%s is written without secrets', (_, value) => {
  expect(toSafeJSON(value)).not.toContain('SECRET');
});

test('an error keeps its number', () => {
  expect(toSafeJSON({ errors: [{ code: 15, msg: 'No' }] })).toBe('{"errors":[{"code":15,"msg":"No"}]}');
});

test('what can’t be written breaks nothing', () => {
  const circle: Record<string, unknown> = {};
  circle.self = circle;
  expect(toSafeJSON(circle)).toMatch(/^unwritable/);
  expect(toSafeJSON(() => 1)).toBe('undefined');
});
