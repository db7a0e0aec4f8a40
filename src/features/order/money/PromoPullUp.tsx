import { useContext, useState } from 'react';

import { t } from '@/core/texts/i18n';
import { isAmount } from '@/core/texts/isAmount';
import { readSum } from '@/core/texts/readSum';
import { useSending } from '@/store/changes/useSending';
import { useAppSelector } from '@/store/hooks';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { promoCode } from '@/store/ordersNew/promoCode';
import { getOrderPromoSubmitError } from '@/store/ordersNew/selectors';
import { getUserCurrency } from '@/store/userNew/selectors';
import { AmountInput } from '@/ui/fields/Input/AmountInput';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { currencyName } from '@/ui/texts/currencyName';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

import { OpenOrder } from '../OpenOrder';

/** Gives the customer a promo code at the shop's cost. Only a success closes the sheet. */
export function PromoPullUp({ orderUID }: { orderUID: OrderUID }) {
  const isOrderOpen = useContext(OpenOrder);
  const isVisible = usePullUp().isVisible(PullUp.UID.PROMO);
  const { isBusy, send } = useSending(promoCode, {
    isOpen: () => isVisible && isOrderOpen(),
  });
  const currency = useAppSelector(getUserCurrency);
  const errorText = useAppSelector(getOrderPromoSubmitError);
  const [value, setValue] = useState('');
  const [hasFailed, setFailed] = useState(false);
  const showError = hasFailed && !isBusy;
  const amount = readSum(value);

  const submit = async (hide: () => Promise<void>) => {
    if (!amount) return;
    const ending = await send({ orderUID, sum: amount, currency });
    setFailed(!!ending && ending.status !== 'done');
    if (ending?.status === 'done') void hide();
  };
  return (
    <PullUp.Component
      fillAll
      showDisabledSubmit
      uid={PullUp.UID.PROMO}
      isFilled={isAmount(value)}
      isFetching={isBusy}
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
