import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { isAmount } from '@/core/texts/isAmount';
import { readSum } from '@/core/texts/readSum';
import { useAppSelector } from '@/store/hooks';
import { orderOffer } from '@/store/ordersNew/orderChanges';
import { getUserCurrency } from '@/store/userNew/selectors';
import { formatPrice } from '@/ui/texts/formatPrice';
import { AmountInput } from '@/ui/fields/Input/AmountInput';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';

import type { OrderViewProps } from '../orderView';
import { useOrderChange } from '../useOrderChange';

/** The shop offers its price for an order that several shops could take. */
export function SetPricePullUp({ orderUID, order }: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const { isBusy, send } = useOrderChange(orderOffer, orderUID);
  const currency = useAppSelector(getUserCurrency);
  const [value, setValue] = useState('');
  const price = readSum(value);
  const recommended = formatPrice(order.transferPrices.lower, currency);
  return (
    <PullUp.Component
      uid={PullUp.UID.SET_PRICE}
      isFilled={isAmount(value)}
      isFetching={isBusy}
      submitTitle={t('card.your_price_submit')}
      submitTestID="btn_order_bid"
      onSubmit={async (hide) => {
        const ending = price ? await send({ orderUID, price, currency }) : undefined;
        if (ending && ending.status !== 'notDone') void hide();
      }}
    >
      <PullUp.Page title={t('card.set_price')}>
        <Text>
          {t('card.your_price_desc') + (recommended ? `\n(${t('card.your_price_rec')}: ${recommended})` : '')}
        </Text>
        <AmountInput
          title={t('card.your_price')}
          value={value}
          onChange={setValue}
          keyboardType="decimal-pad"
          testID="input_order_bid"
        />
      </PullUp.Page>
    </PullUp.Component>
  );
}
