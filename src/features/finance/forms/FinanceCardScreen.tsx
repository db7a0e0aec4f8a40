import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useSending } from '@/store/changes/useSending';
import { cardUpdate } from '@/store/financeNew/financeActions';
import { cardEntry } from '@/store/financeNew/payoutMethodChanges';
import { getFinanceCard } from '@/store/financeNew/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import {
  formatCardNumber,
  isCardNumberValid,
  isHolderComplete,
  lastDigits,
  withoutBlanks,
} from './cardNumber';
import { PayoutForm } from './PayoutForm';

/** 19 digits in groups of four. */
const LONGEST_SHOWN = 23;

/** A shorter one may still be growing. */
const USUAL = 16;

/** The bank card that the shop is paid to. */
export function FinanceCardScreen() {
  const dispatch = useAppDispatch();
  const saved = useAppSelector(getFinanceCard);
  const sending = useSending(cardEntry, { isOpen: useNavigation().isFocused });
  const [number, setNumber] = useState('');
  const [holder, setHolder] = useState('');
  const entry = { number, card_holder: holder };
  return (
    <PayoutForm
      saved={
        saved
          ? { title: t('settings_united.card_current'), value: `**** **** **** ${lastDigits(saved)}` }
          : undefined
      }
      title={t('reg.card_title')}
      isFilled={isCardNumberValid(number) && isHolderComplete(holder)}
      isEmpty={!number && !holder}
      sending={sending}
      sent={entry}
      // The marketplace hears that the shop goes on without a card; nobody waits for what it says.
      onSkip={() => void dispatch(cardUpdate(entry)).catch(() => undefined)}
    >
      <View style={styles.fields}>
        <Input
          title={t('reg.card')}
          placeholder="0000 0000 0000 0000"
          keyboardType="numeric"
          autoComplete="cc-number"
          maxLength={LONGEST_SHOWN}
          value={formatCardNumber(number)}
          onChange={(text) => setNumber(withoutBlanks(text))}
          // There is no button to save it, and nothing else would say why.
          hasError={number.length >= USUAL && !isCardNumberValid(number)}
          editable={!sending.isBusy}
          testID="input_card_number"
        />
        <Input
          title={t('reg.card_holder')}
          placeholder="OLIVIA MARSH"
          autoCapitalize="characters"
          autoCorrect={false}
          value={holder}
          onChange={setHolder}
          editable={!sending.isBusy}
          testID="input_card_holder"
        />
        <View style={styles.safety}>
          <MaterialIcons name="lock-outline" size={rem(1.2)} color={colors.quietText} />
          <Text kind="d2" color={colors.quietText} style={styles.text}>
            {t('reg.card_desc')}
          </Text>
        </View>
      </View>
    </PayoutForm>
  );
}

const styles = StyleSheet.create({
  fields: { gap: spaces.m },
  safety: { flexDirection: 'row', gap: spaces.s, marginTop: spaces.s },
  text: { flex: 1 },
});
