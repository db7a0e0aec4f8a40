import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { isAmount } from '@/core/texts/isAmount';
import { readSum } from '@/core/texts/readSum';
import { didSucceed } from '@/core/request/envelope';
import { useAppSelector } from '@/store/hooks';
import { sendPromo } from '@/store/ordersNew/orderActions';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { getOrderPromoSubmitError, getOrderPromoSubmitStatus } from '@/store/ordersNew/selectors';
import { getUserCurrency } from '@/store/userNew/selectors';
import { AmountInput } from '@/ui/fields/Input/AmountInput';
import { PullUp } from '@/ui/windows/PullUp';
import { currencyName } from '@/ui/texts/currencyName';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

import { useOrderRequest } from '../useOrderRequest';

/** Gives the customer a promo code at the shop's cost. Only a success closes the sheet. */
export function PromoPullUp({ orderUID }: { orderUID: OrderUID }) {
  const send = useOrderRequest({ isQuiet: true });
  const currency = useAppSelector(getUserCurrency);
  const isSending = useAppSelector(getOrderPromoSubmitStatus);
  const errorText = useAppSelector(getOrderPromoSubmitError);
  const [value, setValue] = useState('');
  const [hasFailed, setFailed] = useState(false);
  const showError = hasFailed && !isSending;
  const amount = readSum(value);

  const submit = async (hide: () => Promise<void>) => {
    if (!amount) return;
    const isSent = didSucceed(await send(sendPromo(orderUID, amount, currency)));
    setFailed(!isSent);
    if (isSent) void hide();
  };
  return (
    <PullUp.Component
      fillAll
      showDisabledSubmit
      uid={PullUp.UID.PROMO}
      isFilled={isAmount(value)}
      isFetching={isSending}
      submitTitle={t('promo.send')}
      submitTestID="btn_promo_send"
      onSubmit={(hide) => void submit(hide)}
    >
      <PullUp.Page title={t('promo.title')}>
        <Text>{t('promo.text')}</Text>
        <Text color={colors.quietText}>{t('promo.desc')}</Text>
        <AmountInput
          title={`${t('promo.input_title')}, ${currencyName(currency)}`}
          value={value}
          onChange={setValue}
          hasError={showError}
          testID="input_promo"
        />
        {showError && (
          <Text role="alert" color={colors.error}>
            {errorText || t('common.was_error_chat_support')}
          </Text>
        )}
      </PullUp.Page>
    </PullUp.Component>
  );
}
