import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, type ScrollViewProps } from 'react-native';
import {
  KeyboardEvents,
  KeyboardAwareScrollView as ScrollViewAboveKeyboard,
  type KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller';

import { isKeyboardReallyShown } from './keyboardQuirk';
import { ScrollRef } from './useReveal';
import { useRoomForButton } from './useRoomForButton';
import { spaces } from '../theme/theme';

export interface ScrollHandle {
  scrollTo: (place: { y: number }) => void;
}

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollHandle>;
  /** The distance kept between the field in use and the keyboard. */
  extraScrollHeight?: number;
  /** Goes back to its start when the keyboard closes. */
  returnsToStart?: boolean;
  onKeyboardChange?: (isShown: boolean) => void;
  /** A button floats over its lower edge now. */
  isUnderButton?: boolean;
}

/** How long a sheet may still rise after its keyboard: where a field lies is only certain then. */
const RISING = 400;

/** A scroll view that makes room for the keyboard and brings the field in use above it, in one movement with it. */
export function KeyboardAwareScrollView(props: KeyboardAwareScrollViewProps) {
  const { extraScrollHeight = 0, returnsToStart, onKeyboardChange, isUnderButton = false } = props;
  const { style, ref, ...rest } = props;
  const scroll = useRef<KeyboardAwareScrollViewRef>(null);
  useImperativeHandle(ref, () => ({ scrollTo: (place) => scroll.current?.scrollTo(place) }));

  const room = useRoomForButton(scroll, isUnderButton);

  const show = useEffectEvent((height: number) => {
    room.forget();
    if (isKeyboardReallyShown(height)) onKeyboardChange?.(true);
  });
  const hide = useEffectEvent(() => onKeyboardChange?.(false));
  const settle = useEffectEvent(() => {
    if (returnsToStart) scroll.current?.scrollTo({ y: 0 });
  });
  useEffect(() => {
    let rising: ReturnType<typeof setTimeout>;
    const subscriptions = [
      KeyboardEvents.addListener('keyboardWillShow', ({ height }) => {
        show(height);
        clearTimeout(rising);
        rising = setTimeout(() => scroll.current?.assureFocusedInputVisible(), RISING);
      }),
      KeyboardEvents.addListener('keyboardWillHide', () => {
        clearTimeout(rising);
        hide();
      }),
      KeyboardEvents.addListener('keyboardDidHide', () => settle()),
    ];
    return () => {
      clearTimeout(rising);
      subscriptions.forEach((subscription) => subscription.remove());
    };
  }, []);

  return (
    <ScrollRef value={scroll}>
      <ScrollViewAboveKeyboard
        keyboardShouldPersistTaps="handled"
        {...rest}
        {...room.handlers}
        ref={scroll}
        bottomOffset={spaces.s + extraScrollHeight}
        style={[styles.frame, style]}
      />
    </ScrollRef>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
});
