import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { tellFailure } from '@/core/request/tellFailure';
import type { Outcome } from '@/core/store/types';
import { useRequest } from '@/store/useRequest';

interface Options {
  /** The screen tells of this refusal by itself, as long as the user is there. */
  isExplained?: (refusal: Outcome) => boolean;
  /** The screen finds out by itself what became of a request without an answer, as long as the user is there. */
  isFollowed?: boolean;
}

const never = () => false;

/** `useRequest` for the screens of the money: nothing follows once the user has left the screen. */
export function usePayoutRequest({ isExplained = never, isFollowed }: Options = {}) {
  const { isFocused } = useNavigation();
  return useRequest({
    isOpen: isFocused,
    isExplained: useCallback(
      (refusal: Outcome) => isFocused() && isExplained(refusal),
      [isFocused, isExplained],
    ),
    tell: useCallback(
      (reason?: string) => {
        if (reason || !isFollowed || !isFocused()) tellFailure(reason);
      },
      [isFocused, isFollowed],
    ),
  });
}
