import { ruSelfEmployed_checkBanStatus } from '@/store/financeNew/ruSelfemployedActions';
import { getRuSEData } from '@/store/financeNew/selectors';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';

import { describeBan } from './describeBan';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop('director', 'Russia');

test.each([
  [{ success: true }, [], true],
  [{ success: false, error: '0' }, [], true],
  [{ success: false, error: '12' }, ['need_access'], true],
  [{ success: false, error: 14 }, ['lost_status', 'edit_status'], true],
  [{ success: false, error: 15 }, ['changed_status', 'edit_status'], false],
  [{ success: false, error: 99 }, ['edit_status'], true],
])('a tax service that answers %j is explained', async (result, notes, canAsk) => {
  await marketplace.control({ next: { endpoint: 'fns/checkFnsBind/', result } });
  await shop.dispatch(ruSelfEmployed_checkBanStatus());
  const ban = describeBan(shop.read(getRuSEData).fns);
  expect(ban.notes.map(({ title }) => /(\w+)_banner/.exec(title)?.[1])).toEqual(notes);
  expect(ban.canAsk).toBe(canAsk);
});
