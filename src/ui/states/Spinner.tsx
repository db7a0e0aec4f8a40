import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/i18n';

import { endless } from '../gestures/endless';
import { colors } from '../theme/theme';

interface Props {
  /** Places it. */
  layout?: StyleProp<ViewStyle>;
}

const TURN = 1500;
const SIZE = 18;

/** A small ring that turns in the place of an icon or a button while its request runs. */
export function Spinner({ layout }: Props) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN,
        easing: Easing.bezier(0, 0.1, 0.6, 0.8),
        ...endless,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View
      role="progressbar"
      aria-label={t('common.wait')}
      style={[styles.ring, layout, { transform: [{ rotate }] }]}
    >
      <FontAwesome name="circle-o-notch" size={SIZE} color={colors.quietIcon} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ ring: { alignItems: 'center', justifyContent: 'center' } });
