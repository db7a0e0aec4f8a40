import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { getUserCurrency } from '@/store/userNew/selectors';
import { Input } from '@/ui/fields/Input';
import { AmountField, AmountSpellings } from '@/ui/fields/Input/AmountInput';
import { currencyName } from '@/ui/texts/currencyName';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import type { FormField } from '../FormField';
import { calculateDiscount } from './calculateDiscount';

interface Props {
  name: FormField<string>;
  cost: FormField<string>;
  /** An add-on item has none. */
  discount?: FormField<string>;
}

/** What the product is called and what it costs. */
export function NamePriceField({ name, cost, discount }: Props) {
  const currency = useAppSelector(getUserCurrency);
  const saved = discount && calculateDiscount(String(cost.value), String(discount.value));
  // They make one price.
  const isPriceWrong = !!cost.hasError || !!discount?.hasError;
  return (
    <View style={styles.block}>
      <Input
        hideFocusedError
        title={name.info.placeholder}
        value={name.value}
        onChange={name.setValue}
        hasError={!!name.hasError}
        testID="input_product_name"
      />
      <View style={styles.row}>
        <AmountField
          title={cost.info.placeholder}
          value={String(cost.value)}
          onChange={cost.setValue}
          hasError={isPriceWrong}
          layout={styles.price}
          testID="input_product_cost"
        />
        {discount && (
          <Input
            title={discount.info.placeholder}
            value={String(discount.value)}
            onChange={discount.setValue}
            hasError={isPriceWrong}
            keyboardType="numeric"
            layout={styles.discount}
            testID="input_product_discount"
          />
        )}
      </View>
      <AmountSpellings value={String(cost.value)} onChange={cost.setValue} />
      {!!saved && (
        <Text kind="d2" color={colors.quietText}>
          {`${t('product_fields.discountCalcInfo')} ${saved} ${currencyName(currency)}`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spaces.m },
  row: { flexDirection: 'row', gap: spaces.s },
  price: { flex: 6 },
  discount: { flex: 5 },
});
