import { dialogs } from '@/platform/dialogs';
import { send } from '@/store/changes/changeActions';
import { getSalesData } from '@/store/progress/progressActions';
import { bonusesChange, commissionChange, ovantiChange } from '@/store/progress/salesChanges';
import { getProgressSalesInfo } from '@/store/progress/selectors';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
afterEach(() => dialogs.getQueue().forEach(({ id }) => dialogs.close(id)));

test.each([
  ['the fee', 'distribution/updateCommission/', () => send(commissionChange, 20)],
  ['the bonuses', 'progress/updateBonuses/', () => send(bonusesChange, 15)],
  ['the participation', 'progress/updateOvanti/', () => send(ovantiChange, false)],
])('%s: a lost request is sent again, and a lost answer is not', async (_what, endpoint, change) => {
  const countSent = async () =>
    (await marketplace.control({})).filter((request) => request.endpoint === endpoint).length;
  for (const lost of [{ drop: true }, { lose: true }]) {
    await marketplace.control({ reset: true });
    await shop.enterAs('director');
    await shop.dispatch(getSalesData());
    const before = shop.read(getProgressSalesInfo);
    await marketplace.control({ next: { endpoint, ...lost } });
    expect(await shop.dispatch(change())).toMatchObject({ status: 'done' });
    expect(shop.read(getProgressSalesInfo)).not.toEqual(before);
    expect(await countSent()).toBe('drop' in lost ? 2 : 1);
  }
});

test('settings that were read before a change do not undo it', async () => {
  const old = { commission: { currentValue: 5, minValue: 0, maxValue: 100 } };
  await marketplace.control({ next: { endpoint: 'progress/salesSettings/', result: old, delay: 300 } });
  const reading = shop.dispatch(getSalesData());
  await shop.dispatch(send(commissionChange, 20));
  await reading;
  expect(shop.read(getProgressSalesInfo).commission?.currentValue).toBe(20);
});
