import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { OrderProduct } from '@/store/ordersNew/orderTypes';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

interface Props {
  count: OrderProduct['cnt'];
  /** At the other end of the line. */
  aside?: ReactNode;
  children?: ReactNode;
}

/** The last line of a product: how many, and what else is to be said in short. */
export const CountAndPrice = ({ count, aside, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.aside}>{aside}</View>
    {!!count && (
      // More than one is easily overlooked while packing.
      <Text bold color={count > 1 ? colors.brownText : colors.quietText}>
        {`${count} ${t('order.count')}`}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: rem(1.4),
    flexDirection: 'row',
    // Enlarged texts take another line.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: spaces.m,
    marginTop: 'auto',
  },
  aside: { flexGrow: 1, alignItems: 'flex-start' },
});
