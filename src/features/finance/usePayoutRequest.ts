import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import type { Outcome } from '@/core/store/types';
import { useRequest } from '@/store/useRequest';

interface Options {
  /** The screen tells of this refusal by itself, as long as the user is there. */
  isExplained?: (refusal: Outcome) => boolean;
}

const never = () => false;

/** `useRequest` for the screens of the money: nothing follows once the user has left the screen. */
export function usePayoutRequest({ isExplained = never }: Options = {}) {
  const { isFocused } = useNavigation();
  return useRequest({
    isOpen: isFocused,
    isExplained: useCallback(
      (refusal: Outcome) => isFocused() && isExplained(refusal),
      [isFocused, isExplained],
    ),
  });
}
