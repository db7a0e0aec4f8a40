import { useRef, type RefObject } from 'react';
import {
  useWindowDimensions,
  type GestureResponderEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { rem } from '@/ui/theme/theme';
import { useChange } from '@/ui/time/useChange';

/** The button, and room around it. */
const ROOM = rem(6);

interface Scroll {
  scrollTo: (place: { y: number }) => void;
}

/** Moves what was pressed last out from under a button that comes up over the lower edge of a scroll view. */
export function useRoomForButton(scroll: RefObject<Scroll | null>, hasButton: boolean) {
  const { height } = useWindowDimensions();
  const offset = useRef(0);
  const pressed = useRef(0);
  useChange(hasButton, () => {
    if (hasButton && pressed.current > height - ROOM) {
      scroll.current?.scrollTo({ y: offset.current + ROOM });
    }
  });
  const handlers = {
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.y;
    },
    onTouchStart({ nativeEvent }: GestureResponderEvent) {
      pressed.current = nativeEvent.pageY;
    },
  };
  /** The keyboard has moved it already. */
  const forget = () => {
    pressed.current = 0;
  };
  return { handlers, forget };
}
