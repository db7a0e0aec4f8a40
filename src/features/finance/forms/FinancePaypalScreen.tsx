import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { isEmailValid } from '@/core/texts/isEmailValid';
import { t } from '@/core/texts/i18n';
import { useSending } from '@/store/changes/useSending';
import { paypalEntry } from '@/store/financeNew/payoutMethodChanges';
import { getFinancePaypal, getFinancePaypalStatus } from '@/store/financeNew/selectors';
import { useAppSelector } from '@/store/hooks';
import { Input } from '@/ui/fields/Input';

import { withoutBlanks } from './cardNumber';
import { PayoutForm } from './PayoutForm';

/** The PayPal account that the shop is paid to. */
export function FinancePaypalScreen() {
  const saved = useAppSelector(getFinancePaypal);
  const { hasError } = useAppSelector(getFinancePaypalStatus);
  const sending = useSending(paypalEntry, { isOpen: useNavigation().isFocused });
  const [address, setAddress] = useState('');
  return (
    <PayoutForm
      saved={saved ? { title: t('settings_united.paypal_current'), value: saved } : undefined}
      title={t('reg.paypal_title')}
      isFilled={isEmailValid(address)}
      isEmpty={!address}
      sending={sending}
      sent={address}
    >
      <Input
        title="email"
        placeholder="flowers@shop.example"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        value={address}
        // Keyboards put a blank behind what they complete.
        onChange={(text) => setAddress(withoutBlanks(text))}
        hasError={hasError}
        editable={!sending.isBusy}
        testID="input_paypal"
      />
    </PayoutForm>
  );
}
