import { CommonActions, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';

import { envConfig } from '@/core/config/envConfig';
import { didSucceed } from '@/core/request/envelope';
import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store/hooks';
import { fetchOrders, orderCreateUpdate } from '@/store/merch/merchActions';
import { getMerchFormItems, getMerchOrderLastItem, isMerchFormFetching } from '@/store/merch/selectors';
import { useAftermath } from '@/store/useAftermath';
import { useLoading } from '@/store/useLoading';
import { useRequest } from '@/store/useRequest';
import { getUserCurrency } from '@/store/userNew/selectors';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { Card } from '@/ui/sections/Card';
import { Note } from '@/ui/sections/Note';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

import { MerchItemRow } from '../parts/MerchItemRow';
import { describeForm } from '../parts/Parcel';
import { DeliveryFacts, isKnownWay, RecipientFacts } from '../parts/ParcelFacts';
import { PriceButton } from '../parts/PriceButton';
import { sumItems } from '../parts/sumItems';
import { StepScreen } from './StepScreen';
import { tellUnsaved } from './tellUnsaved';

const SUPPLY_TERMS = `${envConfig.API.HOST}docs/supply-terms/`;

const stay = () => undefined;

/** The last look at a new order, and its way to the marketplace. */
export function MerchOrderFinalizeScreen() {
  const navigation = useNavigation();
  // Only the list of orders knows what became of an order without an answer.
  const send = useRequest({ tell: (reason) => reason && tellUnsaved(reason) });
  const currency = useAppSelector(getUserCurrency);
  const items = useAppSelector(getMerchFormItems);
  const isSending = useAppSelector(isMerchFormFetching);
  const parcel = useAppSelector(describeForm, shallowEqual);
  const sum = sumItems(items);

  const leave = () =>
    navigation.dispatch(
      CommonActions.reset({ index: 1, routes: [{ name: 'Menu' }, { name: 'MerchOrdersList' }] }),
    );
  const newest = useAppSelector(getMerchOrderLastItem)?.id ?? 0;
  const newestBefore = useRef(newest);
  // Where the list has never come, every order in it would pass for the new one.
  useLoading(fetchOrders(), { when: !newest });
  const aftermath = useAftermath(fetchOrders(), ({ orders = [] }) => {
    if (orders.some(({ id }) => id > newestBefore.current)) leave();
    else tellUnsaved();
  });

  // Whoever went back now would find the form filled in, and order the same again.
  useLeaveGuard(isSending || aftermath.isLoading, { onLeave: stay });
  const submit = async () => {
    newestBefore.current = newest;
    const answer = await send(orderCreateUpdate());
    aftermath.follow(answer);
    if (didSucceed(answer)) leave();
  };

  return (
    <StepScreen
      title={t('profile.order_merch.check_order.title')}
      button={
        <>
          {sum > 0 && (
            <Text kind="d2" color={colors.quietText}>
              {t('profile.order_merch.check_order.agreement_text')}
              <InlineLink onPress={() => void links.open(SUPPLY_TERMS)} testID="link_merch_terms">
                {t('profile.order_merch.check_order.agreement_link')}
              </InlineLink>
            </Text>
          )}
          <PriceButton
            title={t('profile.order_merch.check_order.send_btn')}
            sum={sum}
            loading={isSending || aftermath.isUnsure}
            onPress={() => void submit()}
            testID="btn_merch_send"
          />
        </>
      }
    >
      {aftermath.hasFailed && <FailedLoad onRetry={aftermath.retry} layout={styles.failure} />}
      {sum > 0 && <Note text={t('profile.order_merch.check_order.banner.packages_text')} />}
      <Card>
        <RecipientFacts parcel={parcel} />
      </Card>
      {isKnownWay(parcel.deliveryType) && (
        <Card title={t('profile.order_merch.delivery_type.title')}>
          <DeliveryFacts parcel={parcel} />
        </Card>
      )}
      <Card
        title={t('profile.order_merch.order.products_subtitle')}
        aside={sum > 0 && <Price bold value={sum} currency={currency} />}
      >
        {items.map((item) => (
          <MerchItemRow key={item.id} item={item} currency={currency} />
        ))}
      </Card>
    </StepScreen>
  );
}

const styles = StyleSheet.create({ failure: { marginHorizontal: 0, marginBottom: 0 } });
