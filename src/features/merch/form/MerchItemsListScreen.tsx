import { useCallback, useState } from 'react';

import { t } from '@/core/texts/i18n';
import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { fetchItems } from '@/store/merch/merchActions';
import { getMerchItemsList } from '@/store/merch/selectors';
import { isBYCountry } from '@/store/shop/countrySelectors';
import { useLoading } from '@/store/useLoading';
import { RefreshControl } from '@/ui/gestures/RefreshControl';
import { Loaded } from '@/ui/states/Loaded';

import { PriceButton } from '../parts/PriceButton';
import { sumItems } from '../parts/sumItems';
import { canOrder } from './formRules';
import { MerchItemCard } from './MerchItemCard';
import { StepScreen } from './StepScreen';
import { useOrderStep } from './useOrderStep';

/** What the shop needs: the first step of a new order, or the items of one that was sent. */
export function MerchItemsListScreen() {
  const { id, isEdit = false } = useRouteParams<'MerchItemsList'>();
  const { navigate } = useAppNavigation();
  const items = useAppSelector(getMerchItemsList);
  const isBelarus = useAppSelector(isBYCountry);
  const [pulls, setPulls] = useState(0);
  const { answer, ...loading } = useLoading(fetchItems(isEdit && !pulls ? id : undefined), { about: pulls });
  const {
    items: chosen,
    change,
    isUnsure,
    end,
  } = useOrderStep({
    fields: items.map((item) => `item ${item.id}` as const),
    isFilled: (_form, wanted) => canOrder(wanted),
    onNext: () => navigate(isBelarus ? 'MerchDeliveryAddressBel' : 'MerchDeliveryAddress'),
  });
  const want = useCallback((item: number, wanted?: string) => change({ [`item ${item}`]: wanted }), [change]);

  return (
    <StepScreen
      title={t('profile.order_merch.products.title')}
      isUnsure={isUnsure}
      refreshControl={
        <RefreshControl refreshing={loading.isLoading && pulls > 0} onRefresh={() => setPulls(pulls + 1)} />
      }
      button={
        chosen.length > 0 && (
          <PriceButton
            {...end}
            {...(!isEdit && { title: t('profile.order_merch.new_order.create_btn') })}
            sum={isEdit ? 0 : sumItems(chosen)}
            testID="btn_merch_next"
          />
        )
      }
    >
      <Loaded isKnown={!!answer} {...loading}>
        {items.map((item) => {
          const { quantity, isTooMuch } = chosen.find((one) => one.id === item.id) ?? {};
          return (
            <MerchItemCard
              key={item.id}
              item={item}
              wanted={quantity}
              isTooMuch={isTooMuch}
              onChange={want}
            />
          );
        })}
      </Loaded>
    </StepScreen>
  );
}
