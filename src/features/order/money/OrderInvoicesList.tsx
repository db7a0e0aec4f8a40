import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { OrderInvoice, OrderRecord } from '@/store/ordersNew/orderTypes';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { DetailsCard } from '../details/DetailsCard';
import { describeInvoice } from './describeInvoice';

interface Props {
  invoices?: OrderInvoice[];
  sum: OrderRecord['sum'];
  currency: string;
}

/** What the customer has paid, and the surcharges that came after. */
export const OrderInvoicesList = ({ invoices, sum, currency }: Props) => (
  <DetailsCard layout={{ gap: 0, paddingVertical: spaces.xs }}>
    <View style={styles.row}>
      <Text bold style={styles.title}>
        {t('order.paid_by_client')}
      </Text>
      <Price bold value={sum} currency={currency} />
    </View>
    {invoices?.map((invoice, index) => {
      const { title, state, color } = describeInvoice(invoice);
      return (
        <View key={index} style={[styles.row, styles.divided]}>
          <Text bold style={styles.title}>
            {t(title)}
          </Text>
          <View style={styles.amount}>
            <Price bold value={invoice.sum} currency={invoice.currency} />
            <Text kind="d2" color={color} style={styles.state}>
              {t(state)}
            </Text>
          </View>
        </View>
      );
    })}
  </DetailsCard>
);

const styles = StyleSheet.create({
  row: {
    minHeight: rem(2.6),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingVertical: spaces.s,
  },
  divided: { borderTopWidth: 1, borderColor: colors.line },
  title: { flex: 1 },
  amount: { alignItems: 'flex-end' },
  state: { textAlign: 'right' },
});
