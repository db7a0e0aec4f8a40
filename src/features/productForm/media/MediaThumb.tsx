import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Touchable, type TouchableProps } from '@/ui/buttons/Touchable';
import { radii } from '@/ui/theme/theme';

import { thumbSide } from './thumbSide';

interface Props extends Pick<TouchableProps, 'onPress' | 'onLongPress' | 'onPressOut' | 'testID'> {
  label: string;
  color: string;
  isActive: boolean;
  /** A tile that is carried lies beside its place, over the others. */
  shift?: Animated.Value | number;
  children: ReactNode;
}

/** A photo or the video in the row of all. */
export const MediaThumb = ({ label, color, isActive, shift = 0, children, ...press }: Props) => (
  <Animated.View
    style={[typeof shift !== 'number' && styles.carried, { transform: [{ translateX: shift }] }]}
  >
    <Touchable
      {...press}
      role="tab"
      aria-label={label}
      aria-selected={isActive}
      delayLongPress={300}
      feedback="fade"
      style={[styles.thumb, isActive && { borderColor: color }]}
    >
      {children}
    </Touchable>
  </Animated.View>
);

const styles = StyleSheet.create({
  carried: { zIndex: 1, opacity: 0.85 },
  thumb: {
    width: thumbSide,
    height: thumbSide,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: radii.card,
    overflow: 'hidden',
  },
});
