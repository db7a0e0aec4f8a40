import { useRef } from 'react';
import {
  useWindowDimensions,
  type GestureResponderEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import type { ScrollHandle } from '@/ui/screens/KeyboardAwareScrollView';
import { rem } from '@/ui/theme/theme';
import { useChange } from '@/ui/time/useChange';

/** The button, and room around it. */
const ROOM = rem(6);

/** Moves what was pressed last out from under a button that comes up over the sheet's lower edge. */
export function useRoomForButton(hasButton: boolean) {
  const { height } = useWindowDimensions();
  const scroll = useRef<ScrollHandle>(null);
  const offset = useRef(0);
  const pressed = useRef(0);
  useChange(hasButton, () => {
    if (hasButton && pressed.current > height - ROOM) {
      scroll.current?.scrollTo({ y: offset.current + ROOM });
    }
  });
  return {
    scroll,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.y;
    },
    onTouch({ nativeEvent }: GestureResponderEvent) {
      pressed.current = nativeEvent.pageY;
      return false;
    },
  };
}
