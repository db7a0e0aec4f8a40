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
  geocode: { lat: 39.4677 },
  comments: ['Ring twice'],
};

test.each([
  [
    'a list of orders',
    'order/?page=2&search=Kenji&lat=39.4677',
    { items: [ORDER] },
    /50386.*"status":3.*17:10/,
  ],
  ['a refused address', 'order/deliveryIntervals/?order_id=50386&address=Avinguda%20del%20Port', {}, /50386/],
  ['a tax number', 'finance/check/?inn=7707083893&id=5', { inn: 7707083893, owner: 'Kenji Mori' }, /id=5/],
])('a log of %s tells what it was about, and nothing of its people', (_, path, data, shown) => {
  const text = toSafeJSON({ payload: { data, config: { url: `https://api.example/${path}` } } });
  expect(text).toContain(path.split('?')[0]);
  expect(text).toMatch(shown);
  expect(text).not.toMatch(/Kenji|Leo|34611|Ring|Avinguda|39\.4|77070/);
});

test('an error keeps its number, and its words are for the marketplace', () => {
  const answer = { errors: [{ code: 15, msg: 'Kenji isn’t in' }] };
  expect(toSafeJSON(answer)).toBe('{"errors":[{"code":15,"msg":""}]}');
  expect(toSecretFreeJSON(answer)).toBe(JSON.stringify(answer));
});

test('what can’t be written breaks nothing', () => {
  const circle: Record<string, unknown> = {};
  circle.self = circle;
  expect(toSafeJSON(circle)).toMatch(/^unwritable/);
  expect(toSafeJSON(() => 1)).toBe('undefined');
});
