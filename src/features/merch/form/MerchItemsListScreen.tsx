import { useEffect, useState } from 'react';

import { t } from '@/core/texts/i18n';
import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { keepBegun, withBegunOrder } from '@/store/merch/begunOrder';
import { fetchItems } from '@/store/merch/merchActions';
import { merchFormPrefill } from '@/store/merch/merchFormActions';
import {
  getMerchForm,
  getMerchFormAddressHintData,
  getMerchItemsList,
  getMerchOrderLastItem,
} from '@/store/merch/selectors';
import { isBYCountry } from '@/store/shop/countrySelectors';
import { useLoading } from '@/store/useLoading';
import { RefreshControl } from '@/ui/gestures/RefreshControl';
import { Loaded } from '@/ui/states/Loaded';

import { PriceButton } from '../parts/PriceButton';
import { sumItems } from '../parts/sumItems';
import { canOrder } from './formRules';
import { MerchItemCard } from './MerchItemCard';
import { StepScreen } from './StepScreen';
import { useFormClearing } from './useFormClearing';
import { useStepEnd } from './useStepEnd';

/** What the shop needs: the first step of a new order, or the items of one that was sent. */
export function MerchItemsListScreen() {
  const { id, isEdit = false } = useRouteParams<'MerchItemsList'>();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const items = useAppSelector(getMerchItemsList);
  const form = useAppSelector(getMerchForm);
  const { items: chosen } = form;
  const isBelarus = useAppSelector(isBYCountry);
  const [pulls, setPulls] = useState(0);
  const catalogue = fetchItems(isEdit && !pulls ? id : undefined);
  const { answer, ...loading } = useLoading(isEdit || pulls ? catalogue : withBegunOrder(catalogue), {
    about: pulls,
  });
  const isNewOpen = !isEdit && !!answer;

  // On a slow connection the earlier orders come only now.
  const hasOrdered = !!useAppSelector(getMerchOrderLastItem);
  useEffect(() => {
    if (isNewOpen && hasOrdered) dispatch(merchFormPrefill());
  }, [dispatch, isNewOpen, hasOrdered]);
  // Also what is typed into the steps that lie over this one.
  const hint = useAppSelector(getMerchFormAddressHintData);
  useEffect(() => {
    if (isNewOpen) dispatch(keepBegun());
  }, [dispatch, isNewOpen, form, hint]);
  useFormClearing(true);
  const { isUnsure, end } = useStepEnd({
    isFilled: canOrder(chosen),
    onNext: () => navigate(isBelarus ? 'MerchDeliveryAddressBel' : 'MerchDeliveryAddress'),
  });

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
        {items.map((item) => (
          <MerchItemCard key={item.id} id={item.id} />
        ))}
      </Loaded>
    </StepScreen>
  );
}
