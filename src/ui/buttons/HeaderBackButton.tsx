import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';

import { colors, rem } from '../theme/theme';
import { Touchable, type TouchableProps } from './Touchable';

export interface HeaderBackButtonProps extends TouchableProps {
  /** `light` is for a header on a dark ground or a picture. */
  mode?: 'light';
}

export function HeaderBackButton({ mode, style, ...rest }: HeaderBackButtonProps) {
  return (
    <Touchable aria-label={t('common.back')} feedback="fade" {...rest} style={[styles.square, style]}>
      <FontAwesome name="angle-left" size={rem(2)} color={mode === 'light' ? colors.white : colors.black} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  square: { width: rem(3), height: rem(3), alignItems: 'center', justifyContent: 'center' },
});
