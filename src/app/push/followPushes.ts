import { receivePush, takeTap } from '@/app/push/pushActions';
import { follow } from '@/app/session/follow';
import { didSucceed } from '@/core/request/envelope';
import { appStart } from '@/core/start/appStart';
import { t } from '@/core/texts/i18n';
import { timers } from '@/core/time/timers';
import { notices } from '@/platform/notices';
import { FB_SERVICES } from '@/platform/services';
import { getAuthID, isAuthLoggedIn, isAuthReady } from '@/store/auth/selectors';
import type { AppStore } from '@/store/createAppStore';
import { getCurrentRoute } from '@/store/navigation/selectors';
import { missedNews } from '@/store/notification/missedNews';
import { saveToken } from '@/store/notification/saveToken';
import { NEW_ORDERS_CHANNEL } from '@/store/ordersNew/openForOrder';
import { REPORTED } from '@/store/permissions/notifPermissionActions';
import { getPermissionNotifReportedStatus, isPermissionNotifGranted } from '@/store/permissions/selectors';
import { isAPIConfigReady } from '@/store/setting/selectors';
import type { RootState } from '@/store/types';

const TOKEN_TIMER = 'pushToken';
/** A fresh installation may need a moment for its token. */
const FIRST_WAIT = 2000;
const FIRST_RETRY = 30_000;
const LONGEST_PAUSE = 600_000;

/** On the way into the app: a screen opened now would be left again at once. */
const ENTRY_SCREENS = ['LOADING', 'Loading', 'Start', 'InitialBanner', 'Phone', 'Code'];

/** Tells the server the device's push token, and each new one, until it knows. */
function reportToken({ dispatch, getState }: AppStore) {
  const { FCM } = FB_SERVICES;
  let isOver = false;
  let pause = FIRST_RETRY;
  // The marketplace knows the phone from its last start; after a login or a new permission it has told it nothing yet.
  let isLate = getPermissionNotifReportedStatus(getState()) !== REPORTED.granted;
  const askIn = (wait: number) => {
    if (!isOver) timers.startTimeout(TOKEN_TIMER, wait, () => FCM.getToken().then(save, askLater));
  };
  const askLater = () => {
    askIn(pause);
    pause = Math.min(2 * pause, LONGEST_PAUSE);
  };
  const save = (token: string) =>
    appStart.after(async () => {
      if (isOver) return;
      const outcome = await dispatch(saveToken(token)).catch(() => undefined);
      // A phone that has no token won't get one by being asked again.
      if (token && !didSucceed(outcome)) {
        isLate = true;
        askLater();
      } else if (isLate) {
        isLate = false;
        missedNews.tell();
      }
    });
  const saveOrWait = (token: string) => (token ? save(token) : askIn(FIRST_WAIT));
  FCM.getToken().then(saveOrWait, () => askIn(FIRST_WAIT));
  const stop = FCM.onTokenRefresh(saveOrWait);
  return () => {
    isOver = true;
    stop();
    timers.clear(TOKEN_TIMER);
  };
}

const isOn = (state: RootState) => isAuthLoggedIn(state) && isAPIConfigReady(state);
const isInside = (state: RootState) => !ENTRY_SCREENS.includes(getCurrentRoute(state).routeName);

/** Whose taps on notices these are. One while nobody is logged in isn't for whoever comes next. */
function findTapper(state: RootState) {
  if (isOn(state) && isInside(state)) return 'user';
  return isAuthReady(state) && !getAuthID(state) ? 'nobody' : undefined;
}

/** Takes in what the server pushes, and the taps on notices, while a user is logged in. */
export function followPushes(store: AppStore) {
  const { dispatch } = store;
  const ends = [
    follow(
      store,
      (state) => [isOn(state)],
      ([isUserHere]) => {
        if (!isUserHere) return;
        void notices.createChannel({ ...NEW_ORDERS_CHANNEL, name: t('orders.new_orders_channel_title') });
        void notices.clearBadge();
      },
    ),
    follow(
      store,
      (state) => [findTapper(state)],
      ([tapper]) => {
        if (tapper) return notices.onTap((notice) => tapper === 'user' && dispatch(takeTap(notice)));
      },
    ),
    follow(
      store,
      (state) => [isOn(state) && isPermissionNotifGranted(state)],
      ([isListening]) => {
        if (!isListening) return;
        const stopReporting = reportToken(store);
        const stopListening = FB_SERVICES.FCM.onMessage((message) => dispatch(receivePush(message)));
        return () => {
          stopReporting();
          stopListening();
        };
      },
    ),
  ];
  return () => ends.forEach((end) => end());
}
