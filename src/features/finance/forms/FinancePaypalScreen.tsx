import { useState } from 'react';

import { isEmailValid } from '@/core/texts/isEmailValid';
import { t } from '@/core/texts/i18n';
import { paypalUpdate } from '@/store/financeNew/financeActions';
import { getFinancePaypal, getFinancePaypalStatus } from '@/store/financeNew/selectors';
import { useAppSelector } from '@/store/hooks';
import { Input } from '@/ui/fields/Input';

import { withoutBlanks } from './cardNumber';
import { PayoutForm } from './PayoutForm';

/** The PayPal account that the shop is paid to. */
export function FinancePaypalScreen() {
  const saved = useAppSelector(getFinancePaypal);
  const status = useAppSelector(getFinancePaypalStatus);
  const [address, setAddress] = useState('');
  return (
    <PayoutForm
      saved={saved ? { title: t('settings_united.paypal_current'), value: saved } : undefined}
      title={t('reg.paypal_title')}
      isFilled={isEmailValid(address)}
      isEmpty={!address}
      status={status}
      request={paypalUpdate(address)}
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
        hasError={status.hasError}
        editable={!status.isFetching}
        testID="input_paypal"
      />
    </PayoutForm>
  );
}
