import { createPromiseMiddleware } from '@/core/request/promiseMiddleware';
import type { AppAction, PromiseAction } from '@/core/store/types';

const answer = (result?: unknown) => ({ data: { status: 1, result }, config: {} });

/** Sends requests whose answers the test gives, and keeps the actions that come of them. */
function open() {
  const actions: AppAction[] = [];
  const session = { user: 5, branch: 0 };
  const pass = (action: AppAction) => void actions.push(action);
  const send = createPromiseMiddleware<typeof session>(
    ({ user }) => user,
    ({ branch }) => branch,
  )({
    dispatch: pass as never,
    getState: () => session,
  })(pass);
  const ask = (more: Partial<PromiseAction> = {}) => {
    let give: (value: unknown) => void = () => undefined;
    const payload = new Promise((resolve) => (give = resolve));
    const outcome = send({ type: 'x', payload, ...more } as AppAction) as Promise<object>;
    return (value: unknown) => {
      give(value);
      return outcome;
    };
  };
  const results = () =>
    actions.filter(({ type }) => type !== 'x_PENDING').map(({ type, payload }) => [type, payload]);
  return { ask, results, session, send };
}

test('of several questions about the same thing only the latest is answered', async () => {
  const { ask, results } = open();
  const [older, newer, other] = [ask({ about: 'a' }), ask({ about: 'a' }), ask({ about: 'b' })];
  await newer(answer('new'));
  expect(await older(answer('old'))).toMatchObject({ isOutdated: true });
  await other(answer('other'));
  expect(results()).toEqual([
    ['x_FULFILLED', answer('new')],
    ['x_FULFILLED', answer('other')],
  ]);
});

test('what one user asked for never reaches the next one', async () => {
  const { ask, results, session } = open();
  const give = ask();
  session.user = 6;
  expect(await give(answer('private'))).toMatchObject({ isOutdated: true });
  expect(results()).toEqual([['x_REJECTED', undefined]]);
});

test('what was asked for in one branch never reaches the next one, and a branch that becomes known is no other', async () => {
  const { ask, results, session } = open();
  const first = ask();
  session.branch = 1;
  await first(answer('first'));
  const former = ask();
  session.branch = 2;
  await former(answer('private'));
  expect(results()).toEqual([
    ['x_FULFILLED', answer('first')],
    ['x_REJECTED', undefined],
  ]);
});

test('an answer that nobody waits for any more is lost, and one that was asked for later is not', async () => {
  const { ask, results, send } = open();
  const until = ['leave'];
  const older = ask({ until });
  send({ type: 'leave' });
  const newer = ask({ until });
  expect(await older(answer('old'))).toMatchObject({ isOutdated: true });
  expect(await newer(answer('new'))).not.toHaveProperty('isOutdated');
  expect(results()).toEqual([
    ['leave', undefined],
    ['x_REJECTED', undefined],
    ['x_FULFILLED', answer('new')],
  ]);
});

test('a success without what was asked for is none', async () => {
  const { ask } = open();
  const isWhole = Array.isArray;
  const statusOf = async (result?: unknown) =>
    ((await ask({ isWhole })(answer(result))) as { value: ReturnType<typeof answer> }).value.data.status;
  expect([await statusOf([]), await statusOf({}), await statusOf()]).toEqual([1, 0, 0]);
});
