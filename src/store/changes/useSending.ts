import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { send as sendNow } from '@/store/changes/changeActions';
import { markOf, type Change, type Ending } from '@/store/changes/defineChange';
import { getOpenChange, idOf } from '@/store/changes/selectors';
import { watch, type Watcher } from '@/store/changes/watchers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

interface Options<Result> {
  /** Which of several matters of the same kind the screen shows. */
  about?: string | number;
  /** Whether the user sees the screen. */
  isOpen?: () => boolean;
  /** How a change ended that the screen shows, whoever sent it. Without it, whoever awaits `send` tells. */
  onEnd?: (ending: Ending<Result>) => void;
}

/**
 * For a screen from which a change is sent. It shows a change under way also when it was opened meanwhile. A press meets
 * one that is under way as `changeActions` tells.
 *
 *     const { isBusy, send } = useSending(payout, { onEnd: ({ status }) => status === 'done' && leave() });
 *     <Button isLoading={isBusy} onPress={() => send({ sum })} />
 */
export function useSending<Sent, Mark, Result>(
  change: Change<Sent, Mark, Result>,
  { about, isOpen, onEnd }: Options<Result> = {},
) {
  const dispatch = useAppDispatch();
  const id = useAppSelector((state) => idOf(state, change, about));
  const open = useAppSelector((state) => getOpenChange(state, change, about));
  /** What was pressed here last, until that has ended. */
  const [pressed, setPressed] = useState<{ mark: Mark }>();
  const told = useRef<Ending<Result>>(undefined);
  const isShown = useEffectEvent(() => isOpen?.() ?? true);
  const take = useEffectEvent((ending: Ending<Result>) => {
    told.current = ending;
    onEnd?.(ending);
  });
  const isForOwn = !onEnd;
  const watcher = useRef<Watcher>(undefined);
  useEffect(() => {
    watcher.current ??= { isOpen: () => isShown(), onEnd: (ending) => take(ending) };
    watcher.current.isForOwn = isForOwn;
    return watch(id, watcher.current);
  }, [id, isForOwn]);
  return {
    /** Something of the matter is under way, wherever it was pressed. */
    isBusy: !!open || !!pressed,
    /** Nothing can be read that tells whether it was done: the user sees why they have to wait. */
    isUnsure: !!open?.isUnread,
    /** What was pressed here and hasn't ended. */
    pressed: pressed?.mark,
    /** What is being sent, as far as the phone knows it: what was pressed here last, or elsewhere. */
    mark: pressed ? pressed.mark : (open?.mark as Mark | undefined),
    /**
     * Resolves with how it ended; with nothing when the user has left, who is told elsewhere then, or when another press
     * has taken its place.
     */
    send: useCallback(
      async (sent: Sent) => {
        const press = { mark: markOf(change, sent) };
        setPressed(press);
        const ending = await dispatch(sendNow(change, sent, watcher.current));
        setPressed((last) => (last === press ? undefined : last));
        if (!ending || ending !== told.current) return undefined;
        // Of two taps one goes on.
        told.current = undefined;
        return ending;
      },
      [dispatch, change],
    ),
  };
}
