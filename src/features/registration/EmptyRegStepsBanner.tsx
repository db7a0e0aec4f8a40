import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { NavigationService } from '@/core/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { isRegStepsActive } from '@/store/shop/selectors';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

/** Leads back to the steps that a new shop still has to take before it opens. */
export function EmptyRegStepsBanner() {
  const isActive = useAppSelector(isRegStepsActive);
  if (!isActive) return null;
  return (
    <Touchable
      feedback="fade"
      height={rem(2.5)}
      onPress={() => NavigationService.navigate('OrdersList')}
      style={styles.bar}
      testID="btn_reg_steps"
    >
      <Text color={colors.white}>{t('empty_reg_steps.redirect_btn')}</Text>
      <FontAwesome name="angle-right" size={rem(1.3)} color={colors.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: rem(2.5),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spaces.l,
    backgroundColor: colors.green,
  },
});
