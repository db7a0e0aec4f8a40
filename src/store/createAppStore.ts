import { applyMiddleware, createStore, type Reducer, type Store } from 'redux';
import { createTransform, persistReducer, persistStore } from 'redux-persist';
import autoMergeLevel1 from 'redux-persist/es/stateReconciler/autoMergeLevel1';
import { thunk } from 'redux-thunk';

import { AUTH_CHECK, AUTH_LOGIN } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import { apiErrorMiddleware } from '@/core/request/apiErrorMiddleware';
import { createNetStatusMiddleware } from '@/core/request/netStatusMiddleware';
import { createNewsMiddleware } from '@/core/request/newsMiddleware';
import { createPromiseMiddleware } from '@/core/request/promiseMiddleware';
import { createRequestMiddleware } from '@/core/request/requestMiddleware';
import { createAnalyticsMiddleware } from '@/core/store/analyticsMiddleware';
import { crashGuardMiddleware } from '@/core/store/crashGuardMiddleware';
import type { SliceMap } from '@/core/store/slice';
import { asMiddleware } from '@/core/store/types';
import { createUpdaterMiddleware } from '@/core/store/updaterMiddleware';
import { getAdjustInfo } from '@/store/adjust/selectors';
import { auth } from '@/store/auth/reducer';
import { getAuthID, getAuthToken } from '@/store/auth/selectors';
import { check } from '@/store/auth/sessionActions';
import { BRANCH_MOVES, forgetFormerShop, owner } from '@/store/forgetFormerShop';
import { lookAnew } from '@/store/lookAnew';
import { net } from '@/store/net/reducer';
import { getNetStatus } from '@/store/net/selectors';
import { createOrderExtractMiddleware } from '@/store/ordersNew/orderExtractMiddleware';
import { getOrders } from '@/store/ordersNew/selectors';
import { persistedStorage } from '@/store/persistedStorage';
import { KEPT_VERSION, readKept } from '@/store/readKept';
import { getAPIConfig } from '@/store/setting/selectors';
import type { AppDispatch, RootState } from '@/store/types';
import { updater } from '@/store/updater/selectors';

/** What is sent is kept only where somebody would look for it after a restart. */
const onlyKeptChanges = createTransform(
  (changes: RootState['changes']) =>
    Object.fromEntries(Object.entries(changes).filter(([, { isKept }]) => isKept)),
  null,
  { whitelist: ['changes'] },
);

/** The app was ended while it asked for another branch: only the marketplace knows in which one the session is. */
const onlyKnownBranch = createTransform(null, (branch: number) => Math.max(0, branch), {
  whitelist: ['workplace'],
});

/** The road of every action, from the top down to the reducers. The order matters. */
const createChain = () => [
  asMiddleware(crashGuardMiddleware),
  thunk,
  asMiddleware(
    createRequestMiddleware<RootState>((state) => ({
      session: state.auth,
      bases: getAPIConfig(state),
      attribution: getAdjustInfo(state),
    })),
  ),
  asMiddleware(apiErrorMiddleware),
  asMiddleware(createNetStatusMiddleware<RootState>(getNetStatus, check)),
  asMiddleware(createPromiseMiddleware<RootState>(getAuthToken, ({ workplace }) => workplace, BRANCH_MOVES)),
  asMiddleware(createNewsMiddleware<RootState>(lookAnew)),
  asMiddleware(createOrderExtractMiddleware(getOrders)),
  asMiddleware(createAnalyticsMiddleware(getAuthID)),
  asMiddleware(createUpdaterMiddleware([fulfilled(AUTH_CHECK), fulfilled(AUTH_LOGIN)], updater)),
];

export type AppStore = Omit<Store<RootState>, 'dispatch'> & { dispatch: AppDispatch };

/** Builds the store and starts restoring what outlived the last process. */
export function createAppStore(others: SliceMap = {}): AppStore {
  const slices: SliceMap = { auth, net, owner, ...others };
  // The engine types its actions as unknown; ours are records with a type.
  const reducer = forgetFormerShop(slices) as Reducer;
  const persisted = persistReducer(
    {
      key: 'root',
      keyPrefix: '',
      storage: persistedStorage,
      whitelist: Object.keys(slices).filter((name) => slices[name].isKept),
      transforms: [onlyKeptChanges, onlyKnownBranch],
      version: KEPT_VERSION,
      migrate: async (kept) => kept && (readKept({ ...kept }, slices) as typeof kept),
      // A slice that handles the restore keeps its own result; the others are replaced whole.
      stateReconciler: autoMergeLevel1,
      // However long the storage takes: a start without the session would log the user out.
      timeout: 0,
    },
    reducer,
  );
  const store = createStore(persisted, applyMiddleware(...createChain()));
  const persistor = persistStore(store);
  // The engine writes a slice at a time, a moment later; a session must not get lost in that moment.
  // Nor what is being sent, of which nobody would know whether it was done, nor where.
  const readUrgent = ({ auth, changes, workplace }: RootState) => [auth, changes, workplace];
  let written = readUrgent(store.getState() as RootState);
  store.subscribe(() => {
    const urgent = readUrgent(store.getState() as RootState);
    if (urgent.every((slice, index) => slice === written[index])) return;
    written = urgent;
    persistor.flush();
  });
  return store as unknown as AppStore;
}
