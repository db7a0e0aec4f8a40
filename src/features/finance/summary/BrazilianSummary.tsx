import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { getFinanceDetails } from '@/store/financeNew/selectors';
import { useAppSelector } from '@/store/hooks';
import { getUserCurrency } from '@/store/userNew/selectors';
import { Card } from '@/ui/sections/Card';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

/** A payment service pays the shops of Brazil. The marketplace adds its own part once a month. */
export function BrazilianSummary() {
  const { promocode_balance: amount } = useAppSelector(getFinanceDetails);
  const currency = useAppSelector(getUserCurrency);
  return (
    <View style={styles.summary}>
      <Text kind="h3" role="heading">
        {t('finance.title_how_to')}
      </Text>
      <Text>{t('finance.desc_1_how_to')}</Text>
      <Text>{t('finance.desc_2_how_to')}</Text>
      <Card layout={styles.card}>
        <Text kind="d2" color={colors.quietText}>
          {t('finance.monthly_payment_title')}
        </Text>
        <Price bold value={amount} currency={currency} layout={styles.amount} />
        <Text kind="d2" color={colors.quietText}>
          {t('finance.monthly_payment_desc')}
        </Text>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: spaces.m, paddingVertical: spaces.l },
  card: { gap: spaces.xs },
  amount: { fontSize: rem(1.5), lineHeight: rem(2) },
});
