import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '../texts/Text';
import { colors, radii, rem, spaces } from '../theme/theme';
import { Touchable } from '../buttons/Touchable';
import { useNativeDriver } from '../gestures/useNativeDriver';

interface HintTooltipProps {
  isVisible: boolean;
  /** A tap anywhere on the bubble. */
  onPress: () => void;
  text: string;
  /** Where the bubble's pointer is: `bottom` stands below what it points at, `top` above it. */
  position: 'top' | 'bottom';
  /** The place of the whole hint. */
  layout?: StyleProp<ViewStyle>;
  pointerLayout?: StyleProp<ViewStyle>;
  contentLayout?: StyleProp<ViewStyle>;
  hideClose?: boolean;
  /** Each change makes the bubble spring. */
  animationParam?: string | number;
}

/** A speech bubble that points at a control. */
export function HintTooltip(props: HintTooltipProps) {
  const { isVisible, onPress, text, position, layout, pointerLayout, contentLayout, hideClose } = props;
  const scale = useSpring(props.animationParam);
  if (!isVisible) return null;
  const pointer = (
    <View style={[styles.pointer, position === 'bottom' ? styles.up : styles.down, pointerLayout]} />
  );
  return (
    <Animated.View style={[styles.hint, layout, { transform: [{ scale }] }]}>
      {position === 'bottom' && pointer}
      <Touchable feedback="fade" onPress={onPress} style={[styles.bubble, contentLayout]} testID="hint">
        <Text color={colors.white} style={styles.text}>
          {text}
        </Text>
        {!hideClose && <MaterialIcons name="close" size={rem(1)} color={colors.white} />}
      </Touchable>
      {position === 'top' && pointer}
    </Animated.View>
  );
}

function useSpring(param: HintTooltipProps['animationParam']) {
  const [scale] = useState(() => new Animated.Value(1));
  const last = useRef(param);
  useEffect(() => {
    if (last.current === param) return;
    last.current = param;
    scale.setValue(0.9);
    Animated.spring(scale, { toValue: 1, friction: 1, useNativeDriver }).start();
  }, [param, scale]);
  return scale;
}

const COLOR = colors.green;
const POINTER = rem(0.6);

const styles = StyleSheet.create({
  hint: { position: 'absolute', zIndex: 1, paddingHorizontal: spaces.l },
  pointer: {
    alignSelf: 'flex-start',
    width: 0,
    height: 0,
    borderLeftWidth: POINTER,
    borderRightWidth: POINTER,
    borderColor: 'transparent',
  },
  up: { borderBottomWidth: POINTER, borderBottomColor: COLOR },
  down: { borderTopWidth: POINTER, borderTopColor: COLOR },
  bubble: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spaces.s,
    padding: spaces.m,
    borderRadius: radii.card,
    backgroundColor: COLOR,
    boxShadow: '0 4px 14px rgba(20, 60, 60, 0.25)',
  },
  text: { flex: 1, fontSize: rem(0.8), lineHeight: rem(1.15) },
});
