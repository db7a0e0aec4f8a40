import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import type { FieldProps } from './FieldProps';
import { FieldError } from './FieldText';
import { OptionRadioGroup } from './OptionRadioGroup';

/** What every choice of a tax rate begins with. */
export const VatNote = () => (
  <Text kind="d2" color={colors.quietText} style={styles.note}>
    {t('reg.field_nds_desc')}
  </Text>
);

/** The tax rate, among those that the country has. */
export const VatRadioGroup = ({ item: { name, getItems }, form }: FieldProps) => (
  <View>
    <VatNote />
    <OptionRadioGroup
      items={getItems?.(form.record[name]) ?? []}
      onChange={(value) => form.set(value, name)}
    />
    <FieldError>{form.errors[name]}</FieldError>
  </View>
);

const styles = StyleSheet.create({ note: { marginBottom: spaces.s } });
