import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { rem, spaces } from '@/ui/theme/theme';

import { StatusText } from './StatusBlock';

/** What the customer who comes for the order will say. */
export function PickupCode({ code }: { code?: string }) {
  if (!code) return null;
  return (
    <View style={styles.block}>
      <StatusText>{t('orders.customer_self_delivery.code_for_customer')}</StatusText>
      <StatusText bold selectable style={styles.code}>
        {code}
      </StatusText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spaces.xs },
  code: { fontSize: rem(1.6), lineHeight: rem(2.1), letterSpacing: 1 },
});
