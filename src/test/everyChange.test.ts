import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { didSucceed, getResult } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import type { RequestAction } from '@/core/store/types';
import { dialogs } from '@/platform/dialogs';
import { send } from '@/store/changes/changeActions';
import { markOf, type AnyChange } from '@/store/changes/defineChange';
import { judge, noteBefore } from '@/store/changes/judge';
import type { AppThunk } from '@/store/types';
import { freshShop } from '@/test/freshShop';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';
import { until } from '@/test/until';

import { phoneOf } from '../../marketplace/phoneOf';
import { EXAMPLES } from './changeExamples';

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));
// The film player exists only on phones and in browsers.
jest.mock('@/platform/video/VideoSurface', () => ({ VideoSurface: () => null }));

/** Time passes at once while a change waits for its next look, and a colleague may use it. */
let mockPassed = 0;
let mockMeanwhile: (() => Promise<unknown>) | undefined;
jest.mock('@/store/changes/lookAgain', () => ({
  lookAgain: jest.fn(),
  async awaitLook(time: number) {
    const act = mockMeanwhile;
    mockMeanwhile = undefined;
    await act?.();
    mockPassed += time;
  },
}));
const sleep = () => void (mockPassed += 5 * 60 * 60_000);
const now = Date.now;
beforeEach(() => {
  mockMeanwhile = undefined;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + mockPassed);
});
afterEach(() => dialogs.getQueue().forEach(({ id }) => dialogs.close(id)));

const SOURCES = join(__dirname, '..');
const definitions = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|define(Change|Form)/.test(file))
  .filter((file) => readFileSync(join(SOURCES, file), 'utf8').match(/define(Change|Form)\(/));

test('every change and every form has its line in changeExamples.ts', () => {
  const isChange = (value: unknown): value is AnyChange =>
    typeof value === 'object' && value !== null && 'read' in value && 'send' in value && 'name' in value;
  const defined = definitions.flatMap((file) =>
    Object.values(jest.requireActual<Record<string, unknown>>(join(SOURCES, file))).filter(isChange),
  );
  const tried = EXAMPLES.map(({ change }) => change);
  expect(defined.filter((change) => !tried.includes(change)).map(({ name }) => name)).toEqual([]);
  expect(new Set(defined.map(({ name }) => name)).size).toBe(defined.length);
});

const shop = freshShop();

describe.each(EXAMPLES.map((one) => [one.change.name, one] as const))('%s', (_name, tried) => {
  const { change, endpoint, open, place, hidden, isOnce, isSequel } = tried;
  const isWish = 'record' in change;
  const isRepeated = isWish && !isOnce;
  const lose = (plan: { drop?: true; lose?: true; hold?: true; times?: number }) =>
    marketplace.control({ next: { endpoint, ...plan } });
  const countSent = async () =>
    (await marketplace.control({})).filter((request) => request.endpoint === endpoint).length;
  const told = () => dialogs.getQueue().length;

  const read = async (mark: unknown) => {
    const outcome = await shop.dispatch(insist(change.read(mark)) as RequestAction);
    return didSucceed(outcome) ? getResult({ payload: outcome!.value }) : undefined;
  };
  const wishOf = (mark: unknown): object => {
    const { [hidden ?? '']: _hidden, ...wish } = isWish ? change.wish(mark) : {};
    return wish;
  };

  /** How things stand at the marketplace, and looks at what was done since. */
  async function begin() {
    if (place) await shop.enterAs('director', place);
    if (open) await shop.dispatch(open as AppThunk<Promise<unknown>>);
    const [sent, other] = [tried.sent, tried.other].map((ask) => ask && shop.read(ask));
    const mark = markOf(change, sent);
    const found = await read(mark);
    const before = isWish ? change.record(found, mark) : change.note(found, mark);
    const isDone = async (one: unknown) => {
      const asked = markOf(change, one);
      const shown = isWish ? { ...change, wish: wishOf } : change;
      const verdict = judge(shown, await read(asked), asked, noteBefore(change, asked, before));
      return typeof verdict === 'object' && verdict.status === 'done';
    };
    /** Does it past this shop's own phone. */
    const colleague = async (one: unknown) => {
      const phone = await openShop(phoneOf('director', place));
      const request = change.send(one, { ...before, ...wishOf(markOf(change, one)) });
      await phone.dispatch(insist(request) as RequestAction);
    };
    return { sent, other, isDone, colleague };
  }

  test('lost before it arrives', async () => {
    const { sent, isDone } = await begin();
    await lose({ drop: true });
    const ending = await shop.dispatch(send(change, sent));
    expect([ending?.status, await isDone(sent)]).toEqual(isRepeated ? ['done', true] : ['notDone', false]);
    expect(await countSent()).toBe(isRepeated ? 2 : 1);
    if (!isRepeated) expect(told()).toBe(1);
  });

  test('the phone sleeps for hours before it is sent', async () => {
    const { sent } = await begin();
    const sending = shop.dispatch(send(change, sent));
    sleep();
    const ending = await sending;
    expect([ending?.status, await countSent(), told()]).toEqual(
      isSequel ? ['done', 1, 0] : ['notDone', 0, 1],
    );
  });

  test.each(['drop', 'lose'])('the phone sleeps for hours after it was lost: %s', async (mishap) => {
    const { sent, isDone } = await begin();
    await lose({ [mishap]: true, hold: true });
    const sending = shop.dispatch(send(change, sent));
    await until(countSent);
    sleep();
    await marketplace.control({ release: endpoint });
    const ending = await sending;
    expect([await isDone(sent), await countSent()]).toEqual([mishap === 'lose', 1]);
    if (mishap === 'lose' && !hidden) expect(ending?.status).toBe('done');
    else expect([ending?.status, told()]).toEqual(['notDone', 1]);
  });

  test('its answer is lost', async () => {
    const { sent, isDone } = await begin();
    await lose({ lose: true });
    const ending = await shop.dispatch(send(change, sent));
    expect([ending?.status, await isDone(sent)]).toEqual(['done', true]);
    expect(await countSent()).toBe(hidden ? 2 : 1);
  });

  test('the same was there before', async () => {
    const before = await begin();
    await before.colleague(before.sent);
    const { sent, isDone } = await begin();
    await lose({ drop: true, times: 3 });
    const ending = await shop.dispatch(send(change, sent));
    expect([ending?.status, await isDone(sent)]).toEqual([isWish && !hidden ? 'done' : 'notDone', isWish]);
  });

  test('a colleague has moved on meanwhile', async () => {
    const { sent, other, isDone, colleague } = await begin();
    // There is only one way to go, and it was the colleague who went it: what was wished for is so.
    const theirs = other ?? sent;
    // Of two deeds that are alike nobody knows whose it was.
    if (!other && !isWish) return;
    await lose({ drop: true });
    mockMeanwhile = () => colleague(theirs);
    const ending = await shop.dispatch(send(change, sent));
    expect([ending?.status, await isDone(theirs)]).toEqual([other ? 'notDone' : 'done', true]);
    expect([told(), await countSent()]).toEqual([other ? 1 : 0, 2]);
  });

  test('pressed again, with another wish where there is one', async () => {
    const { sent, other, isDone } = await begin();
    const presses = [sent, other ?? sent].map((one) => shop.dispatch(send(change, one)));
    const [first, second] = (await Promise.all(presses)).map((ending) => ending?.status);
    expect(first).toBe(isWish && other ? undefined : 'done');
    if (!other) expect(second).toBe('done');
    // The first one may have left no room for the second.
    else expect(isWish ? ['done', 'refused'] : ['notDone']).toContain(second);
    expect(await isDone(other && second === 'done' ? other : sent)).toBe(true);
    expect(await countSent()).toBe(isWish && other ? 2 : 1);
  });
});
