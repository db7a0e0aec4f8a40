import { memo, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/i18n';

import { colors, rem } from '../theme/theme';
import { endless } from '../gestures/endless';

interface DotsLoaderProps {
  layout?: StyleProp<ViewStyle>;
  /** The style of each dot, for example its colour. */
  itemLayout?: StyleProp<ViewStyle>;
}

const HALF_TURN = 500;

/** How strong each dot is at the start, the middle and the end of a half turn. */
const DOTS = [
  [1, 0.725, 0.45],
  [0.75, 1, 0.45],
  [0.45, 0.75, 1],
];

export const DotsLoader = memo(function DotsLoader({ layout, itemLayout }: DotsLoaderProps) {
  const [wave] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const turn = (toValue: number) =>
      Animated.timing(wave, {
        toValue,
        duration: HALF_TURN,
        easing: Easing.inOut(Easing.ease),
        ...endless,
      });
    const loop = Animated.loop(Animated.sequence([turn(1), turn(0)]));
    loop.start();
    return () => loop.stop();
  }, [wave]);

  return (
    <Animated.View role="progressbar" aria-label={t('common.wait')} style={[styles.row, layout]}>
      {DOTS.map((outputRange, index) => (
        <Animated.View
          key={index}
          style={[
            styles.dot,
            itemLayout,
            { opacity: wave.interpolate({ inputRange: [0, 0.5, 1], outputRange }) },
          ]}
        />
      ))}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: {
    width: rem(2.6667),
    height: rem(0.6667),
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  dot: {
    width: rem(0.6667),
    height: rem(0.6667),
    borderRadius: rem(0.3334),
    backgroundColor: colors.loader,
  },
});
