import { createNewsMiddleware } from '@/core/request/newsMiddleware';
import type { AppAction } from '@/core/store/types';

/** What the reducers get of each action once it was measured by the news before it. */
export function measureNews(): (action: AppAction) => AppAction {
  let measured: AppAction;
  const store = { dispatch: jest.fn(), getState: jest.fn() };
  const pass = createNewsMiddleware(() => jest.fn())(store)((action) => (measured = action));
  return (action) => {
    pass(action);
    return measured;
  };
}
