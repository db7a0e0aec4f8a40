import FontAwesome from '@expo/vector-icons/FontAwesome';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Screen } from '@/ui/screens/Screen';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { BoletoDetailsSheet } from './BoletoDetailsSheet';
import { sampleBoleto } from './sampleBoleto';

/** The orders that one boleto pays for, as shops in Brazil are paid. */
export function BrBoletoItemScreen() {
  const { show } = usePullUp();
  const { title, payout, total, currency, entries, noMore } = sampleBoleto;
  return (
    <Screen edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text kind="h1" role="heading">
          {title}
        </Text>
        <View style={styles.total}>
          <Text style={styles.name}>{payout}</Text>
          <Price bold value={total} currency={currency} layout={styles.sum} />
        </View>
        {entries.map(({ id, name, sum, date }) => (
          <Touchable
            key={id}
            feedback="fade"
            onPress={() => show(PullUp.UID.BR_BOLETO_ITEM)}
            style={styles.row}
            testID={`boleto_entry_${id}`}
          >
            <View style={styles.line}>
              <Text style={styles.name}>{name}</Text>
              <Price value={sum} currency={currency} />
              <FontAwesome name="angle-right" size={rem(1.3)} color={colors.disabled} />
            </View>
            <Text kind="d2" color={colors.quietText}>
              {date}
            </Text>
          </Touchable>
        ))}
        <Button
          kind="outlined"
          title={t('finance.show_more')}
          onPress={() => dialogs.alert(noMore)}
          layout={styles.more}
          testID="btn_boleto_more"
        />
      </ScrollView>
      <BoletoDetailsSheet />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: spaces.l },
  total: { flexDirection: 'row', alignItems: 'center', gap: spaces.m, paddingVertical: spaces.l },
  name: { flex: 1 },
  sum: { fontSize: rem(1.25), lineHeight: rem(1.7) },
  row: { paddingVertical: spaces.m, borderBottomWidth: 1, borderColor: colors.line },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  more: { marginTop: spaces.xl },
});
