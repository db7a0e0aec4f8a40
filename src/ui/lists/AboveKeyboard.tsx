import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView, useWindowDimensions } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface AboveKeyboardProps {
  children: ReactNode;
}

/**
 * Reaches to the bottom of the screen and rises with the keyboard. It moves as a whole and only becomes lower once the
 * keyboard rests, so a long list in it isn't laid out anew for each frame.
 */
export function AboveKeyboard({ children }: AboveKeyboardProps) {
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(window.height);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.frame, { paddingBottom: bottom }]}
    >
      <KeyboardAvoidingView
        behavior="translate-with-padding"
        keyboardVerticalOffset={window.height - height}
        style={styles.content}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
});
