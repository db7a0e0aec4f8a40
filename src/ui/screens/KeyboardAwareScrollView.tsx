import { useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  Platform,
  ScrollView,
  StyleSheet,
  TextInput,
  View,
  type KeyboardEvent,
  type ScrollViewProps,
} from 'react-native';

import { isKeyboardReallyShown } from './keyboardQuirk';
import { spaces } from '../theme/theme';

interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  /** The distance kept between the field in use and the keyboard. */
  extraScrollHeight?: number;
  /** Goes back to its start when the keyboard closes. */
  returnsToStart?: boolean;
  onKeyboardChange?: (isShown: boolean) => void;
}

const SHOWN = Platform.OS === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow';
const HIDDEN = Platform.OS === 'ios' ? 'keyboardWillHide' : 'keyboardDidHide';
/** How soon a moving sheet is looked at again. */
const RISING = 100;
/** More than this is only covered by a keyboard. */
const SYSTEM_BAR = 60;

/** A scroll view that makes room for the keyboard and brings the field in use above it. */
export function KeyboardAwareScrollView(props: KeyboardAwareScrollViewProps) {
  const {
    extraScrollHeight = 0,
    returnsToStart,
    onKeyboardChange,
    onScroll,
    children,
    style,
    ...rest
  } = props;
  const frame = useRef<View>(null);
  const scroll = useRef<ScrollView>(null);
  const offset = useRef(0);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [covered, setCovered] = useState(0);

  const hide = () => {
    clearTimeout(waiting.current);
    setCovered(0);
    if (returnsToStart) scroll.current?.scrollTo({ y: 0 });
    onKeyboardChange?.(false);
  };
  const show = ({ endCoordinates }: KeyboardEvent) => {
    const isCertain = isKeyboardReallyShown(endCoordinates.height);
    if (isCertain) onKeyboardChange?.(true);
    makeRoom(endCoordinates, isCertain);
  };
  const makeRoom = (keyboard: KeyboardEvent['endCoordinates'], isCertain: boolean) => {
    clearTimeout(waiting.current);
    frame.current?.measureInWindow((_x, y, _width, height) => {
      // A sheet that is still on its way is told to lie below the screen.
      if (y >= keyboard.screenY + keyboard.height) {
        waiting.current = setTimeout(() => makeRoom(keyboard, isCertain), RISING);
        return;
      }
      // The system may have made the frame smaller already: only what is still covered needs room.
      const hidden = Math.max(0, y + height - keyboard.screenY);
      if (!isCertain) {
        if (hidden < SYSTEM_BAR) return hide();
        onKeyboardChange?.(true);
      }
      setCovered(hidden);
      requestAnimationFrame(() => reveal(keyboard.screenY));
    });
  };
  const reveal = (keyboardTop: number) => {
    const lowest = keyboardTop - spaces.s - extraScrollHeight;
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      const hidden = y + height - lowest;
      if (hidden > 0) scroll.current?.scrollTo({ y: offset.current + hidden });
    });
  };

  const handlers = useRef({ show, hide });
  useEffect(() => {
    handlers.current = { show, hide };
  });
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(SHOWN, (event) => handlers.current.show(event)),
      Keyboard.addListener(HIDDEN, () => handlers.current.hide()),
    ];
    return () => {
      clearTimeout(waiting.current);
      subscriptions.forEach((subscription) => subscription.remove());
    };
  }, []);

  return (
    <View ref={frame} collapsable={false} style={[styles.frame, style]}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...rest}
        ref={scroll}
        style={styles.frame}
        onScroll={(event) => {
          offset.current = event.nativeEvent.contentOffset.y;
          onScroll?.(event);
        }}
      >
        {children}
        <View style={{ height: covered }} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
});
