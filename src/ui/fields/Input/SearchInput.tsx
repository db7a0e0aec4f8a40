import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { colors, rem } from '@/ui/theme/theme';

import { BaseInput, type InputProps } from './BaseInput';

const renderMagnifier = () => <FontAwesome name="search" size={rem(1.2)} color={colors.mildGray} />;

export function SearchInput({ placeholder, layout, ...rest }: InputProps) {
  return (
    <BaseInput
      showClearBtn
      returnKeyType="search"
      autoCorrect={false}
      renderPrefix={renderMagnifier}
      {...rest}
      placeholder={placeholder || t('common.search')}
      layout={[styles.field, layout]}
    />
  );
}

const styles = StyleSheet.create({
  field: { height: rem(2.4), minHeight: 0 },
});
