import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

import { useIsScreenShown } from '@/core/navigation/useIsScreenShown';
import { STATUS } from '@/core/request/netStatus';
import { dayjs } from '@/core/time/dayjs';
import { serverClock } from '@/platform/http/serverClock';
import { useAppSelector } from '@/store/hooks';
import { getNetStatus } from '@/store/net/selectors';
import { missedNews } from '@/store/notification/missedNews';

/** After a failed look, at first and at the most. */
const PAUSE = 10_000;
const LONGEST_PAUSE = 120_000;

const MINUTE = 60_000;

/** The marketplace's clock is past midnight by then, too, and not every shop asks at the same moment. */
function untilTomorrow() {
  const now = dayjs(serverClock.now());
  return now.add(1, 'day').startOf('day').diff(now) + MINUTE * (1 + Math.random());
}

const watchApp = (tell: () => void) => {
  const subscription = AppState.addEventListener('change', tell);
  return () => subscription.remove();
};
const isInFront = () => AppState.currentState !== 'background';

/**
 * Calls back when something on screen is to be read again without a press: it is shown again, the server can be reached
 * again, more has changed than was told, a new day has begun, or the last look has failed. Whoever reads it then does so
 * `inBackground`. Behind other screens everything falls behind, but for what is followed by messages: that tells itself
 * whether it `isBehind`, and is then read as soon as it is seen.
 */
export function useRenewal(renew: () => void, hasFailed: boolean, followed?: { isBehind: boolean }) {
  const isReachable = useAppSelector(getNetStatus) !== STATUS.OFFLINE;
  const isScreenShown = useIsScreenShown();
  const { isBehind } = followed ?? { isBehind: !isScreenShown };
  const isAwake = useSyncExternalStore(watchApp, isInFront) && isReachable;
  const isSeen = isAwake && isScreenShown;
  const isMissingOut = !isAwake || isBehind || (!isScreenShown && hasFailed);
  const isDue = useRef(false);
  const call = useEffectEvent(() => {
    isDue.current = !isSeen;
    if (isSeen) renew();
  });

  useEffect(() => {
    if (isMissingOut || isDue.current) call();
  }, [isSeen, isMissingOut]);

  useEffect(() => missedNews.subscribe(call), []);

  // A phone that lies open on the counter overnight would still show yesterday's orders as today's.
  useEffect(() => {
    if (!isAwake) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      timer = setTimeout(() => {
        call();
        wait();
      }, untilTomorrow());
    };
    wait();
    return () => clearTimeout(timer);
  }, [isAwake]);

  useEffect(() => {
    if (!isSeen || !hasFailed) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const wait = (pause: number) => {
      timer = setTimeout(() => {
        call();
        wait(Math.min(pause * 2, LONGEST_PAUSE));
      }, pause);
    };
    wait(PAUSE);
    return () => clearTimeout(timer);
  }, [isSeen, hasFailed]);
}
