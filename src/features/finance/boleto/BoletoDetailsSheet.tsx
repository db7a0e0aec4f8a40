import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { getUserCurrency } from '@/store/userNew/selectors';
import { Button } from '@/ui/buttons/Button';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { sampleDetails } from './sampleBoleto';

/** What the payout for one order is made of. */
export function BoletoDetailsSheet() {
  const { hideAll } = usePullUp();
  const { title, products, delivery, total } = sampleDetails;
  return (
    <PullUp.Component
      fillAll
      uid={PullUp.UID.BR_BOLETO_ITEM}
      renderBtns={() => (
        <Button
          kind="outlined"
          title={t('common.back')}
          onPress={() => void hideAll()}
          layout={styles.back}
          testID="btn_boleto_back"
        />
      )}
    >
      <PullUp.Page title={title} layout={styles.page}>
        <View style={styles.block}>
          <Amount {...products} />
          {products.parts.map((part) => (
            <Amount key={part.name} isPart {...part} />
          ))}
        </View>
        <View style={styles.block}>
          <Amount {...delivery} />
        </View>
        <View style={styles.total}>
          <Amount isTotal {...total} />
        </View>
      </PullUp.Page>
    </PullUp.Component>
  );
}

interface AmountProps {
  name: string;
  sum: number;
  /** One of several that make up the amount above. */
  isPart?: boolean;
  isTotal?: boolean;
}

function Amount({ name, sum, isPart, isTotal }: AmountProps) {
  const currency = useAppSelector(getUserCurrency);
  return (
    <View style={[styles.amount, isPart && styles.part]}>
      <Text bold={isTotal} color={isPart ? colors.quietText : undefined} style={styles.name}>
        {name}
      </Text>
      <Price bold={isTotal} value={sum} currency={currency} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 0 },
  block: { gap: spaces.s, paddingVertical: spaces.m, borderBottomWidth: 1, borderColor: colors.line },
  total: { paddingVertical: spaces.m },
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: spaces.m },
  part: { paddingLeft: spaces.l },
  name: { flex: 1 },
  back: { margin: spaces.l },
});
