import { redactURL, toSafeJSON, toSecretFreeJSON } from '@/core/request/redact';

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
  expect(toSecretFreeJSON(value)).not.toContain('SECRET');
  expect(toSafeJSON(value)).not.toContain('SECRET');
});

const ORDER = {
  id: 50386,
  type: 'order',
  status: 3,
  dt_from: '2026-12-25 17:10:00',
  custname: 'Kenji Mori',
  courier: { id: 7, name: 'Leo', phone: 34611000103 },
  address: 'Avinguda del Port, 118',
  address_geocode: '{"lat":39.4677}',
  geocode: { lat: 39.4677 },
  comments: ['Ring twice'],
};

test('a log tells which order it was, and nothing of its people', () => {
  const url = 'https://api.example/order/?page=2&search=Kenji&lat=39.4677&phone=34611000103';
  const text = toSafeJSON({ type: 'orders/FETCH', payload: { data: { items: [ORDER] }, config: { url } } });
  const shown = [/orders\/FETCH/, /50386/, /"status":3/, /17:10/, /page=2/];
  shown.forEach((words) => expect(text).toMatch(words));
  expect(text).not.toMatch(/Kenji|Leo|34611|Ring|Avinguda|39\.4/);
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
