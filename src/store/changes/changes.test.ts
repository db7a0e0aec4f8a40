import { dialogs } from '@/platform/dialogs';
import { resume, send } from '@/store/changes/changeActions';
import type { Ending } from '@/store/changes/defineChange';
import { changes } from '@/store/changes/reducer';
import { getOpenChange } from '@/store/changes/selectors';
import { watch } from '@/store/changes/watchers';
import { REHYDRATE } from '@/core/store/actionTypes';
import { payout } from '@/store/financeNew/payout';
import { exclusionForm } from '@/store/schedule/scheduleChanges';
import { fetch, switchFilial } from '@/store/shop/shopActions';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { until } from '@/test/until';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));

const shop = freshShop();
const open = () => shop.read((state) => getOpenChange(state, payout));
const countPayouts = async () =>
  (await marketplace.control({})).filter(({ endpoint }) => endpoint === 'finance/withdraw/').length;

/** How payouts end, as the screen that shows them hears it. */
function listen() {
  const endings: Ending[] = [];
  const id = shop.read((state) => `${state.auth.id}/${state.workplace} payout `);
  const stop = watch(id, { isOpen: () => true, onEnd: (ending) => endings.push(ending) });
  return { endings, stop };
}

afterEach(() => dialogs.getQueue().forEach(({ id }) => dialogs.close(id)));

test('a payout under way is not sent a second time', async () => {
  const { endings, stop } = listen();
  await Promise.all([shop.dispatch(send(payout, '100')), shop.dispatch(send(payout, '200'))]);
  expect(await countPayouts()).toBe(1);
  expect(endings).toMatchObject([{ status: 'done', result: { balance: '1184.60' } }]);
  stop();
});

test('a payout stays under way, and is told, when the branch in which it was sent becomes known', async () => {
  await marketplace.control({ next: { endpoint: 'finance/withdraw/', hold: true } });
  const sending = shop.dispatch(send(payout, '100'));
  await until(async () => (await countPayouts()) === 1);
  await shop.dispatch(fetch());
  const { endings, stop } = listen();
  expect(open()?.mark).toBe('100');
  const again = shop.dispatch(send(payout, '100'));
  await marketplace.control({ release: 'finance/withdraw/' });
  expect(await again).toBe(await sending);
  expect([endings.length, await countPayouts(), open()]).toEqual([1, 1, undefined]);
  stop();
});

test('a payout that was refused is not looked for', async () => {
  const { endings, stop } = listen();
  await shop.dispatch(send(payout, '5000'));
  expect(endings).toMatchObject([{ status: 'refused', error: { msg: expect.any(String) } }]);
  stop();
});

test('what was not done is called so only when the marketplace had time for it', async () => {
  const { endings, stop } = listen();
  await marketplace.control({ next: { endpoint: 'finance/withdraw/', drop: true } });
  const start = Date.now();
  await shop.dispatch(send(payout, '100'));
  expect(endings).toEqual([{ status: 'notDone' }]);
  expect(Date.now() - start).toBeGreaterThan(2500);
  expect(open()).toBeUndefined();
  stop();
});

test('nothing is sent when it can not be known afterwards what became of it', async () => {
  const { endings, stop } = listen();
  await marketplace.control({ next: { endpoint: 'finance/', drop: true, times: 2 } });
  await shop.dispatch(send(payout, '100'));
  expect([endings, await countPayouts()]).toEqual([[{ status: 'notDone' }], 0]);
  stop();
});

test('a payout is sent although the first look at how things stood was lost', async () => {
  await marketplace.control({ next: { endpoint: 'finance/', drop: true } });
  expect(await shop.dispatch(send(payout, '100'))).toMatchObject({ status: 'done' });
});

test('a change that was on its way when the app ended is found at the next start', async () => {
  await marketplace.control({ next: { endpoint: 'finance/withdraw/', hold: true } });
  const sending = shop.dispatch(send(payout, '100'));
  await until(() => open()?.note !== undefined);
  const kept = shop.read((state) => state.changes);
  await marketplace.control({ release: 'finance/withdraw/' });
  await sending;
  const restored = changes(undefined, { type: REHYDRATE, payload: { changes: kept } });
  expect(Object.values(restored)).toMatchObject([{ name: 'payout', mark: '100' }]);

  await shop.enterAs('director');
  shop.dispatch({ type: REHYDRATE, payload: { changes: kept } });
  const { endings, stop } = listen();
  shop.dispatch(resume([payout]));
  await until(() => !open());
  expect(endings).toEqual([{ status: 'done' }]);
  stop();
});

test('a kept change that can’t be made out is told, and stands in nobody’s way', async () => {
  const workplace = shop.read(({ auth, workplace: branch }) => `${auth.id}/${branch}`);
  const id = `${workplace} exception `;
  const odd = { id, matter: 'exception ', begunAt: 1, name: 'exception', workplace, mark: 'odd', note: {} };
  shop.dispatch({ type: REHYDRATE, payload: { changes: { [id]: odd } } });
  shop.dispatch(resume([exclusionForm]));
  await until(() => shop.read(({ changes: open }) => !open[id]));
  expect(dialogs.getQueue()).toHaveLength(1);
});

test('a payout that was pressed before its branch was known does not leave in the next one', async () => {
  await marketplace.control({ next: { endpoint: 'finance/', hold: true } });
  await marketplace.control({ next: { endpoint: 'shop/switchFilial/', hold: true } });
  const sending = shop.dispatch(send(payout, '100'));
  const moving = shop.dispatch(switchFilial(2));
  await until(() => marketplace.received('shop/switchFilial/'));
  await marketplace.control({ release: 'finance/' });
  await sending;
  await marketplace.control({ release: 'shop/switchFilial/' });
  await moving;
  expect(await countPayouts()).toBe(0);
});
