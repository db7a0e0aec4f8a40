import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchItems } from '@/store/merch/merchActions';
import { merchFormPrefill } from '@/store/merch/merchFormActions';
import { getMerchFormItems, getMerchItemsList, getMerchOrderLastItem } from '@/store/merch/selectors';
import { isBYCountry } from '@/store/shop/countrySelectors';
import { useLoading } from '@/store/useLoading';
import { RefreshControl } from '@/ui/gestures/RefreshControl';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { rem } from '@/ui/theme/theme';

import { PriceButton } from '../parts/PriceButton';
import { sumItems } from '../parts/sumItems';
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
  const chosen = useAppSelector(getMerchFormItems);
  const isBelarus = useAppSelector(isBYCountry);
  const [pulls, setPulls] = useState(0);
  const { isLoading, hasFailed, retry } = useLoading(fetchItems(isEdit && !pulls ? id : undefined), {
    about: pulls,
  });

  // On a slow connection the earlier orders come only now.
  const hasOrdered = !!useAppSelector(getMerchOrderLastItem);
  useEffect(() => {
    if (!isEdit && hasOrdered) dispatch(merchFormPrefill());
  }, [dispatch, isEdit, hasOrdered]);
  useFormClearing(true);
  const { end } = useStepEnd({
    isFirst: true,
    isFilled: chosen.length > 0 && !chosen.some(({ hasCountError }) => hasCountError),
    onNext: () => navigate(isBelarus ? 'MerchDeliveryAddressBel' : 'MerchDeliveryAddress'),
  });

  return (
    <StepScreen
      title={t('profile.order_merch.products.title')}
      refreshControl={
        <RefreshControl refreshing={isLoading && pulls > 0} onRefresh={() => setPulls(pulls + 1)} />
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
      {hasFailed && <FailedLoad onRetry={() => void retry()} layout={styles.failure} />}
      {isLoading && items.length === 0 && <DotsLoader layout={styles.loader} />}
      {items.map((item) => (
        <MerchItemCard key={item.id} id={item.id} />
      ))}
    </StepScreen>
  );
}

const styles = StyleSheet.create({
  failure: { marginHorizontal: 0 },
  loader: { alignSelf: 'center', marginTop: rem(4) },
});
