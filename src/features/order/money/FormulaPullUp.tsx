import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import type { AmountDetail } from '@/store/ordersNew/orderTypes';
import { getOrderAmountDetailing, getOrderDetailingTitle } from '@/store/ordersNew/selectors';
import { getUserCurrency } from '@/store/userNew/selectors';
import { formatPrice } from '@/ui/texts/formatPrice';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import type { OrderViewProps } from '../orderView';

/** What the price is made of, as the marketplace puts it. */
export function FormulaPullUp({ orderUID }: Pick<OrderViewProps, 'orderUID'>) {
  const title = useAppSelector((state) => getOrderDetailingTitle(state, orderUID));
  const items = useAppSelector((state) => getOrderAmountDetailing(state, orderUID)) ?? [];
  const currency = useAppSelector(getUserCurrency);
  return (
    <PullUp.Component
      fillAll
      isFilled
      uid={PullUp.UID.FORMULA}
      submitTitle={t('common.got_it')}
      submitTestID="btn_formula_done"
      onSubmit={(hide) => void hide()}
    >
      <PullUp.Page title={title ?? ''} layout={styles.list}>
        {items.map((item, index) => (
          <View key={`${item.name}_${index}`} style={styles.block}>
            <Amount item={item} currency={currency} />
            {item.details?.map((part, place) => (
              <Amount isPart key={`${part.name}_${place}`} item={part} currency={currency} />
            ))}
          </View>
        ))}
      </PullUp.Page>
    </PullUp.Component>
  );
}

interface AmountProps {
  item: AmountDetail;
  currency: string;
  /** One of several that make up the amount above. */
  isPart?: boolean;
}

function Amount({ item, currency, isPart }: AmountProps) {
  const look = isPart ? ({ kind: 'd2', color: colors.quietText } as const) : { bold: true };
  return (
    <View style={[styles.amount, isPart && styles.part]}>
      <Text {...look} style={styles.name}>
        {item.name}
      </Text>
      <Text {...look}>{formatPrice(item.amount, currency)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 0 },
  block: { gap: spaces.s, paddingVertical: spaces.m, borderBottomWidth: 1, borderColor: colors.line },
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: spaces.m },
  part: { paddingLeft: spaces.l },
  name: { flex: 1 },
});
