import { TABS_NEWS } from '@/core/store/actionTypes';
import { NavigationService } from '@/core/navigation/NavigationService';
import { stopChatsClient } from '@/store/chats/chatsClientActions';
import type { AppStore } from '@/store/createAppStore';
import type { TabsNews } from '@/store/forgetFormerShop';
import { missedNews } from '@/store/notification/missedNews';
import { sharedItem } from '@/store/tabs/sharedItem';
import type { AppThunk, RootState } from '@/store/types';

/** What is the same in all tabs. The other slices also hold what is under way in one of them. */
const readShared = ({ auth, ...state }: RootState) => ({
  auth: { id: auth.id, token: auth.token },
  owner: state.owner,
  workplace: state.workplace,
  changes: state.changes,
  unfinished: state.unfinished,
  late: state.late,
  floristAppointBlock: state.floristAppointBlock,
  ordersSmsDelay: state.ordersSmsDelay,
});

/** Takes over what other tabs have changed, and goes along into another session or branch. */
const takeNews = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const shared = readShared(state);
  const { auth, ...slices } = sharedItem.takeNews(shared);
  const { id, token } = auth;
  const isOtherSession = token !== state.auth.token;
  // The first branch is only just being found out; another one isn't reached yet while it is below zero.
  const isOtherBranch =
    state.workplace !== 0 && slices.workplace !== state.workplace && slices.workplace >= 0;
  const hasMoved = isOtherSession || isOtherBranch;
  const names = Object.keys(slices) as (keyof typeof slices)[];
  if (!hasMoved && names.every((name) => slices[name] === shared[name])) return;

  if (hasMoved) stopChatsClient();
  const session = hasMoved && { id, token, isLoggedIn: false, isLoggedOut: !token };
  const news: TabsNews = { slices: { ...slices, auth: { ...state.auth, ...session } }, hasMoved };
  dispatch({ type: TABS_NEWS, payload: news });
  if (hasMoved) NavigationService.navigate('Loading');
  // What another tab has settled, an order's step say, this one still shows as it was before.
  else if (Object.keys(state.changes).some((id) => !(id in slices.changes))) missedNews.tell();
};

/** Nobody has told a page anything that the browser had put away and takes out again. */
const beginAnew = ({ persisted }: PageTransitionEvent) => persisted && window.location.reload();

/** Keeps the tabs of a browser together. */
export function followTabs(store: AppStore) {
  const take = () => store.dispatch(takeNews());
  take();
  const stop = sharedItem.onNews(take);
  window.addEventListener('pageshow', beginAnew);
  return () => {
    stop();
    window.removeEventListener('pageshow', beginAnew);
  };
}
