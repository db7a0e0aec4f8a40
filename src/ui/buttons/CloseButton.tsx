import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { t } from '@/core/texts/i18n';

import { colors, rem } from '../theme/theme';
import { Touchable } from './Touchable';

/** How high the strip is that it stands in. */
export const CLOSE_STRIP = rem(3);

/** The cross in the upper corner of whatever lies over a screen. */
export const CloseButton = ({ onPress, testID }: { onPress: () => void; testID?: string }) => (
  <Touchable
    aria-label={t('common.close')}
    feedback="fade"
    onPress={onPress}
    style={styles.close}
    testID={testID}
  >
    <Svg width={rem(1)} height={rem(1)} viewBox="0 0 16 16">
      <Path d="M2 2l12 12M14 2L2 14" stroke={colors.black} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  </Touchable>
);

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: CLOSE_STRIP,
    height: CLOSE_STRIP,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
