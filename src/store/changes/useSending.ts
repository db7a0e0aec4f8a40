import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

import { send as sendNow } from '@/store/changes/changeActions';
import type { Change, Ending } from '@/store/changes/defineChange';
import { getOpenChange, idOf } from '@/store/changes/selectors';
import { watch } from '@/store/changes/watchers';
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
 * For a screen from which a change is sent. It shows a change under way also when it was opened meanwhile, and sends no
 * second one until that is settled.
 *
 *     const { isBusy, send } = useSending(payout, { onEnd: ({ status }) => status === 'done' && leave() });
 *     <Button isLoading={isBusy} onPress={() => send({ sum })} />
 */
export function useSending<Sent, Mark, Found, Note, Result>(
  change: Change<Sent, Mark, Found, Note, Result>,
  { about, isOpen, onEnd }: Options<Result> = {},
) {
  const dispatch = useAppDispatch();
  const id = useAppSelector((state) => idOf(state, change, about));
  const open = useAppSelector((state) => getOpenChange(state, change, about));
  const end = useEffectEvent((ending: Ending<Result>) => onEnd?.(ending));
  /** How many sendings the screen itself waits for, and the last end that it was told. */
  const own = useRef<{ waits: number; told?: Ending<Result> }>({ waits: 0 });
  const isTaking = useEffectEvent(() => (isOpen?.() ?? true) && (!!onEnd || own.current.waits > 0));
  useEffect(
    () =>
      watch(id, {
        isOpen: () => isTaking(),
        onEnd(ending) {
          own.current.told = ending;
          end(ending);
        },
      }),
    [id],
  );
  return {
    isBusy: !!open,
    /** Nothing can be read that tells whether it was done: the user sees why they have to wait. */
    isUnsure: !!open?.isUnread,
    /** What is being sent, as far as the phone knows it. */
    mark: open?.mark as Mark | undefined,
    /** Resolves with how it ended; with nothing when the user has left, who is told elsewhere then. */
    send: useCallback(
      async (sent: Sent) => {
        own.current.waits += 1;
        const ending = await dispatch(sendNow(change, sent));
        own.current.waits -= 1;
        return ending === own.current.told ? ending : undefined;
      },
      [dispatch, change],
    ),
  };
}
