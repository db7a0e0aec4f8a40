import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { didSucceed } from '@/core/request/envelope';
import { tellFailure } from '@/core/request/tellFailure';
import { t } from '@/core/texts/i18n';
import { readSum } from '@/core/texts/readSum';
import { dialogs } from '@/platform/dialogs';
import { cleanWithdrawLimitError, fetchAll, withdrawSum } from '@/store/financeNew/financeActions';
import { getFinanceDetails, getFinanceHistory } from '@/store/financeNew/selectors';
import type { FinanceResult } from '@/store/financeNew/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useAftermath } from '@/store/useAftermath';
import { getUserCurrency } from '@/store/userNew/selectors';
import { Input } from '@/ui/fields/Input';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { currencyName } from '@/ui/texts/currencyName';
import { formatPrice } from '@/ui/texts/formatPrice';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';
import { useChange } from '@/ui/time/useChange';

import { usePayoutRequest } from '../usePayoutRequest';
import { hasNewPayout } from './hasNewPayout';

/** The store tells of refusals, for everybody who withdraws money. */
const always = () => true;

/** Asks for a payout of the shop's balance. */
export function WithdrawalScreen() {
  const dispatch = useAppDispatch();
  const { replace, returnTo } = useAppNavigation();
  const send = usePayoutRequest({ isExplained: always, isFollowed: true });
  const details = useAppSelector(getFinanceDetails);
  const { balance, withdrawalCardLimitError: isCardFull } = details;
  const largest = Number(details.withdrawLimit) || 0;
  const currency = useAppSelector(getUserCurrency);
  const [text, setText] = useState('');
  const [isSending, setSending] = useState(false);

  const tellSent = () => {
    setText('');
    const leave = () => returnTo('ProgressMenu');
    dialogs.alert(
      t('finance.withdraw_send_title'),
      t('finance.withdraw_send_desc'),
      [{ text: t('common.ok'), onPress: leave }],
      { onDismiss: leave },
    );
  };
  useChange(Number(balance), (before) => {
    if (Number(balance) < before) tellSent();
  });

  // A withdrawal without an answer may have gone through. Where more was earned meanwhile, only the history tells.
  const { items: history } = useAppSelector(getFinanceHistory);
  const before = useRef({ balance, history, sum: '' });
  const hasFallen = (now?: FinanceResult) => Number(now?.balance) < Number(before.current.balance);
  const aftermath = useAftermath(fetchAll(true), (now) => {
    if (hasFallen(now)) return;
    if (hasNewPayout(before.current.history, now.history ?? [], before.current.sum)) tellSent();
    else tellFailure();
  });

  useEffect(() => () => void dispatch(cleanWithdrawLimitError()), [dispatch]);

  // An amount stays on one line.
  const limit = (formatPrice(largest, currency) ?? '').replaceAll(' ', '\u00a0');
  const sum = readSum(text);
  const isTooMuch = largest !== 0 && Number(sum ?? 0) > largest;
  const submit = async () => {
    if (isCardFull) return replace('SettingsFinanceMethods');
    if (!sum) return;
    before.current = { balance, history, sum };
    setSending(true);
    const answer = await send(withdrawSum(sum));
    setSending(false);
    aftermath.follow(answer);
    // As much may have been earned meanwhile. Whoever isn't told would ask for the money again.
    if (didSucceed(answer) && !hasFallen(answer?.value?.data.result)) tellSent();
  };
  return (
    <FormScreenLayout
      isFilled={isCardFull || (!!sum && !isTooMuch)}
      isFetching={isSending || aftermath.isUnsure}
      btnSubmitTitle={t(isCardFull ? 'finance.add_account' : 'user.withdrawal_money')}
      onSubmit={() => void submit()}
      submitTestID="btn_withdraw"
      renderContent={() =>
        isCardFull ? (
          <Text>{t('finance.withdrawal_card_limit_desc')}</Text>
        ) : (
          <View style={styles.form}>
            <Text kind="h3" role="heading">
              {t('finance.amount_wathdraw').trim()}
            </Text>
            {aftermath.hasFailed && <FailedLoad onRetry={aftermath.retry} layout={styles.failure} />}
            <Input
              placeholder={`${t('user.withdrawal_sum')}, ${currencyName(currency)}`}
              keyboardType="numeric"
              value={text}
              onChange={setText}
              editable={!isSending && !aftermath.isUnsure}
              hasError={isTooMuch}
              testID="input_withdrawal"
            />
            {isTooMuch && (
              <Text color={colors.error} role="alert">
                {t('finance.withdrawal_limit_error', { sum: limit }).trim()}
              </Text>
            )}
            {largest !== 0 && (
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
  const words = sentence.replace(/ {2,}/g, ' ').trim();
  return words.charAt(0).toUpperCase() + words.slice(1);
}

const styles = StyleSheet.create({
  form: { gap: spaces.m },
  failure: { marginHorizontal: 0, marginBottom: 0 },
  available: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s },
});
