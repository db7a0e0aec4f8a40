import { isAuthReady } from '@/store/auth/selectors';
import * as sessionActions from '@/store/auth/sessionActions';
import { createAppStore, type AppStore } from '@/store/createAppStore';
import { sliceReducers } from '@/store/sliceReducers';

/** A store of its own with a logged-in user. The number's last digit chooses the role, 1 being the director. */
export async function openShop(phone = '34600000001'): Promise<AppStore> {
  const store = createAppStore(sliceReducers);
  while (!isAuthReady(store.getState())) await new Promise((resolve) => setTimeout(resolve, 5));
  await store.dispatch(sessionActions.login(phone, '1234'));
  return store;
}
