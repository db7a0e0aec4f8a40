import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { didSucceed } from '@/core/request/envelope';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { useRequest } from '@/store/useRequest';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';

import type { ControlOrder } from '../../marketplace/control';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

beforeAll(marketplace.start);
afterAll(marketplace.stop);

const endpoint = 'order/details/';
const ORDER = fetchOne({ id: 50415 });

/** What befalls the first press, whether the user is still there, and what comes of it and of an equal one at the same time. */
test.each<[string, ControlOrder['next'], boolean, 'done' | 'refused' | 'nothing', string[]]>([
  ['is answered', undefined, true, 'done', []],
  ['is answered after the user has left', undefined, false, 'nothing', []],
  ['is refused', { endpoint, refuse: { msg: 'No' } }, true, 'refused', ['No']],
  ['breaks down', { endpoint, http: 500 }, true, 'nothing', ['unknown']],
])('a press that %s', async (_case, next, isOpen, expected, told) => {
  await marketplace.control({ reset: true });
  const store = await openShop();
  if (next) await marketplace.control({ next });
  const heard: string[] = [];
  const tell = (reason = 'unknown') => void heard.push(reason);
  const { result } = renderHook(() => useRequest({ isOpen: () => isOpen, tell }), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
  const send = result.current;
  const [outcome, second] = await Promise.all([send(ORDER), send(ORDER)]);
  expect(outcome ? (didSucceed(outcome) ? 'done' : 'refused') : 'nothing').toBe(expected);
  expect(second).toBeUndefined();
  expect(heard).toEqual(told);

  // Pressed again, however soon, it is sent again.
  if (told.length > 0) expect(didSucceed(await send(ORDER))).toBe(true);
  const sent = (await marketplace.control({})).filter((request) => request.endpoint === endpoint);
  expect(sent).toHaveLength(told.length > 0 ? 2 : 1);
});
