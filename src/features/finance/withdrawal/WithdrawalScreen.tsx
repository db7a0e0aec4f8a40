import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { tellFailure } from '@/core/request/tellFailure';
import { t } from '@/core/texts/i18n';
import { lookAgain } from '@/store/changes/lookAgain';
import { useSending } from '@/store/changes/useSending';
import { cleanWithdrawLimitError } from '@/store/financeNew/financeActions';
import { payout, PAYOUT_WORK, tellPaid } from '@/store/financeNew/payout';
import { getFinanceDetails } from '@/store/financeNew/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useUnfinished } from '@/store/unfinished/useUnfinished';
import { getUserCurrency } from '@/store/userNew/selectors';
import { AmountInput } from '@/ui/fields/Input/AmountInput';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { UnsureChange } from '@/ui/states/UnsureChange';
import { currencyName } from '@/ui/texts/currencyName';
import { formatPrice } from '@/ui/texts/formatPrice';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { readPayout } from './payoutRules';

const NOTHING_TYPED = { text: '' };

/** Asks for a payout of the shop's balance. */
export function WithdrawalScreen() {
  const dispatch = useAppDispatch();
  const { replace, returnTo } = useAppNavigation();
  const details = useAppSelector(getFinanceDetails);
  const { withdrawalCardLimitError: isCardFull, withdrawLimit: largest = 0 } = details;
  const currency = useAppSelector(getUserCurrency);
  const {
    values: { text },
    change,
  } = useUnfinished(PAYOUT_WORK, NOTHING_TYPED);
  const { isBusy, isUnsure, mark, send } = useSending(payout, {
    isOpen: useNavigation().isFocused,
    onEnd: (ending) => {
      if (ending.status === 'notDone') tellFailure(ending.reason);
      if (ending.status === 'done') tellPaid(() => returnTo('ProgressMenu'));
    },
  });

  useEffect(() => () => void dispatch(cleanWithdrawLimitError()), [dispatch]);

  // An amount stays on one line.
  const limit = (formatPrice(largest, currency) ?? '').replaceAll(' ', '\u00a0');
  const { sum, isTooMuch } = readPayout(text, largest);
  const submit = () => {
    if (isCardFull) return replace('SettingsFinanceMethods');
    if (sum) send(sum);
  };
  return (
    <FormScreenLayout
      isFilled={isBusy || isCardFull || !!sum}
      isFetching={isBusy}
      btnSubmitTitle={t(isCardFull ? 'finance.add_account' : 'user.withdrawal_money')}
      onSubmit={submit}
      submitTestID="btn_withdraw"
      renderContent={() =>
        isCardFull ? (
          <Text>{t('finance.withdrawal_card_limit_desc')}</Text>
        ) : (
          <View style={styles.form}>
            <Text kind="h3" role="heading">
              {t('finance.amount_wathdraw').trim()}
            </Text>
            {isUnsure && <UnsureChange onRetry={lookAgain} />}
            <AmountInput
              placeholder={`${t('user.withdrawal_sum')}, ${currencyName(currency)}`}
              value={isBusy ? (mark ?? text) : text}
              onChange={(typed) => change({ text: typed })}
              editable={!isBusy}
              hasError={isTooMuch}
              testID="input_withdrawal"
            />
            {isTooMuch && (
              <Text color={colors.error} role="alert">
                {t('finance.withdrawal_limit_error', { sum: limit }).trim()}
              </Text>
            )}
            {largest > 0 && (
              <Text kind="d2" color={colors.quietText}>
                {tellLimit(limit)}
              </Text>
            )}
            {details.is_marketplace && (
              <View style={styles.available}>
                <Text>{t('finance.marketplace_available')}</Text>
                <Price bold value={details.for_withdraw} currency={currency} />
              </View>
            )}
          </View>
        )
      }
    />
  );
}

/** The sentence comes in two parts, between which every language has its own blanks. */
function tellLimit(sum: string) {
  const sentence = `${t('user.withdrawal_for_once1', { sum })} ${t('user.withdrawal_for_once2')}`;
  const words = sentence.replace(/\s{2,}/g, ' ').trim();
  return words.charAt(0).toUpperCase() + words.slice(1);
}

const styles = StyleSheet.create({
  form: { gap: spaces.m },
  available: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s },
});
