import { useNavigation } from '@react-navigation/native';

import { isEmailValid } from '@/core/texts/isEmailValid';
import { t } from '@/core/texts/i18n';
import { useSending } from '@/store/changes/useSending';
import { PAYPAL_WORK, paypalEntry } from '@/store/financeNew/payoutMethodChanges';
import { getFinancePaypal, getFinancePaypalStatus } from '@/store/financeNew/selectors';
import { useAppSelector } from '@/store/hooks';
import { useUnfinished } from '@/store/unfinished/useUnfinished';
import { Input } from '@/ui/fields/Input';

import { withoutBlanks } from './cardNumber';
import { PayoutForm } from './PayoutForm';

/** Its field is for another address than the saved one. */
const NOTHING = { address: '' };

/** The PayPal account that the shop is paid to. */
export function FinancePaypalScreen() {
  const saved = useAppSelector(getFinancePaypal);
  const { hasError } = useAppSelector(getFinancePaypalStatus);
  const sending = useSending(paypalEntry, { isOpen: useNavigation().isFocused });
  const {
    values: { address },
    change,
    forget,
  } = useUnfinished(PAYPAL_WORK, NOTHING);
  return (
    <PayoutForm
      saved={saved ? { title: t('settings_united.paypal_current'), value: saved } : undefined}
      title={t('reg.paypal_title')}
      isFilled={isEmailValid(address)}
      isEmpty={!address}
      sending={sending}
      sent={address}
      onDrop={forget}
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
        onChange={(text) => change({ address: withoutBlanks(text) })}
        hasError={hasError}
        editable={!sending.isBusy}
        testID="input_paypal"
      />
    </PayoutForm>
  );
}
