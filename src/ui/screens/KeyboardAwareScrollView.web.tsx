import { useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, type ViewStyle } from 'react-native';

import { rem } from '../theme/theme';
import type { KeyboardAwareScrollViewProps } from './KeyboardAwareScrollView';

/**
 * A browser brings the field in use above its keyboard by itself, and tells nobody. So a button that floats over the
 * form stays while one types, and what has the focus is kept clear of it.
 */
export function KeyboardAwareScrollView({
  extraScrollHeight: _room,
  returnsToStart: _returns,
  onKeyboardChange: _tell,
  isUnderButton = false,
  style,
  ref,
  ...rest
}: KeyboardAwareScrollViewProps) {
  const scroll = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ scrollTo: (place) => scroll.current?.scrollTo(place) }));

  const clearFocused = () => {
    const frame = scroll.current?.getScrollableNode() as HTMLElement | undefined;
    const focused = document.activeElement;
    if (focused !== frame && frame?.contains(focused)) {
      focused?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
    }
  };
  useEffect(() => {
    if (isUnderButton) clearFocused();
  }, [isUnderButton]);

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...rest}
      ref={scroll}
      // The Tab key scrolls by itself, a press doesn't. React Native's types don't know the property.
      {...{ onClick: isUnderButton ? clearFocused : undefined }}
      style={[styles.frame, isUnderButton && underButton, style]}
    />
  );
}

/** How far from the lower edge all stays that is scrolled into sight. */
const underButton = { scrollPaddingBottom: rem(5) } as ViewStyle;

const styles = StyleSheet.create({
  frame: { flex: 1 },
});
