import type { Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { KeyboardAwareScrollViewProps } from './KeyboardAwareScrollView';

/** A browser brings the field in use above its keyboard by itself, and tells nobody. */
export const KeyboardAwareScrollView = ({
  extraScrollHeight: _room,
  returnsToStart: _returns,
  onKeyboardChange: _tell,
  style,
  ref,
  ...rest
}: KeyboardAwareScrollViewProps) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    {...rest}
    ref={ref as Ref<ScrollView>}
    style={[styles.frame, style]}
  />
);

const styles = StyleSheet.create({
  frame: { flex: 1 },
});
