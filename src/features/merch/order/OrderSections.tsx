import { t } from '@/core/texts/i18n';
import type { RouteName } from '@/core/navigation/routes';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { isMerchOrdersListFetching } from '@/store/merch/selectors';
import type { MerchOrder } from '@/store/merch/types';
import { isBYCountry } from '@/store/shop/countrySelectors';
import { getUserCurrency } from '@/store/userNew/selectors';
import { IconButton } from '@/ui/buttons/IconButton';
import { Card } from '@/ui/sections/Card';
import { Price } from '@/ui/texts/Price';
import { colors } from '@/ui/theme/theme';

import { MerchItemRow } from '../parts/MerchItemRow';
import { describeOrder } from '../parts/Parcel';
import { DeliveryFacts, RecipientFacts } from '../parts/ParcelFacts';
import { findChangeable } from './orderRules';

type Step = Extract<
  RouteName,
  'MerchItemsList' | 'MerchDeliveryDetails' | 'MerchDeliveryType' | 'MerchDeliveryAddressBel'
>;

/** To whom the parcel goes, how, and what is in it. */
export function OrderSections({ order, sum }: { order: MerchOrder; sum: number }) {
  const { id, items } = order;
  const { navigate } = useAppNavigation();
  const isBelarus = useAppSelector(isBYCountry);
  const isFetching = useAppSelector(isMerchOrdersListFetching);
  const currency = useAppSelector(getUserCurrency);
  const parcel = describeOrder(order);
  const changeable = findChangeable(order);

  const pencil = (title: string, step: Step) => (
    <IconButton
      icon="edit"
      label={`${t('common.edit')}: ${title}`}
      color={colors.greenText}
      disabled={isFetching}
      onPress={() => navigate(step, { id, isEdit: true })}
      testID={`btn_edit_${step}`}
    />
  );
  const details = t('profile.order_merch.order.details_title');
  const way = t('profile.order_merch.delivery_type.title');
  const content = t('profile.order_merch.order.current_subtitle');
  return (
    <>
      <Card
        title={details}
        aside={
          changeable.recipient &&
          pencil(details, isBelarus ? 'MerchDeliveryAddressBel' : 'MerchDeliveryDetails')
        }
      >
        <RecipientFacts parcel={parcel} />
      </Card>
      <Card title={way} aside={changeable.way && pencil(way, 'MerchDeliveryType')}>
        <DeliveryFacts parcel={parcel} />
      </Card>
      {items.length > 0 && (
        <Card
          title={content}
          aside={
            sum > 0 ? (
              <Price bold value={sum} currency={currency} />
            ) : (
              changeable.items && pencil(content, 'MerchItemsList')
            )
          }
        >
          {items.map((item) => (
            <MerchItemRow key={item.merch_product_id} item={item} currency={currency} />
          ))}
        </Card>
      )}
    </>
  );
}
