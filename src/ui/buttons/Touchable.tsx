import { useId, type ReactNode } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { onKeys } from '../gestures/onKeys';
import { sizes } from '../theme/theme';
import { isStrayTap } from './isStrayTap';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children' | 'hitSlop'> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** How high it is drawn: whatever is lower than a finger needs reaches beyond its edges. */
  height?: number;
  /** Android answers a touch with its ripple; `fade` asks for the quieter answer of the other platforms. */
  feedback?: 'ripple' | 'fade';
}

/** Everything that can be pressed: one answer to the touch, one smallest target, by finger, mouse or key. */
export function Touchable({
  children,
  style,
  height = sizes.touch,
  feedback = 'ripple',
  role = 'button',
  onPress,
  ...rest
}: TouchableProps) {
  const id = useId();
  const reach = Math.max(0, Math.ceil((sizes.touch - height) / 2));
  const hasRipple = feedback === 'ripple' && Platform.OS === 'android';
  return (
    <Pressable
      {...rest}
      // A browser presses by itself only what is a button.
      {...(role !== 'button' && role !== 'link' && onKeys({ ' ': () => onPress?.(undefined as never) }))}
      role={role}
      onPress={onPress && ((event) => !isStrayTap(event, id) && onPress(event))}
      hitSlop={{ top: reach, bottom: reach }}
      android_ripple={hasRipple ? { foreground: true } : undefined}
      style={({ pressed }) => [reach > 0 && styles.reaching, style, pressed && !hasRipple && styles.pressed]}
    >
      {/* A browser knows no hit slop: there an invisible child holds out its hand, from within the border. */}
      {Platform.OS === 'web' && reach > 0 && (
        <View style={[styles.reach, { top: -reach - 1, bottom: -reach - 1 }]} />
      )}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  // Over what is drawn after it, which would take the touch.
  reaching: { zIndex: 1 },
  reach: { position: 'absolute', left: 0, right: 0 },
});
