import { CommonActions, useNavigation } from '@react-navigation/native';

import { envConfig } from '@/core/config/envConfig';
import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { useSending } from '@/store/changes/useSending';
import { useAppSelector } from '@/store/hooks';
import { createOrderBody } from '@/store/merch/createOrderBody';
import { newOrder } from '@/store/merch/orderChanges';
import { tellUnsaved } from '@/store/merch/tellUnsaved';
import { isBYCountry } from '@/store/shop/countrySelectors';
import { getUserCurrency } from '@/store/userNew/selectors';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { Card } from '@/ui/sections/Card';
import { Note } from '@/ui/sections/Note';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

import { MerchItemRow } from '../parts/MerchItemRow';
import { describeForm } from '../parts/Parcel';
import { DeliveryFacts, isKnownWay, RecipientFacts } from '../parts/ParcelFacts';
import { PriceButton } from '../parts/PriceButton';
import { sumItems } from '../parts/sumItems';
import { canOrder } from './formRules';
import { StepScreen } from './StepScreen';
import { useOrderForm } from './useOrderForm';

const SUPPLY_TERMS = `${envConfig.API.HOST}docs/supply-terms/`;

/** The last look at a new order, and its way to the marketplace. */
export function MerchOrderFinalizeScreen() {
  const navigation = useNavigation();
  const currency = useAppSelector(getUserCurrency);
  const isBelarus = useAppSelector(isBYCountry);
  const { form, items } = useOrderForm();
  const parcel = describeForm(form, isBelarus);
  const sum = sumItems(items);

  const leave = () =>
    pass(() =>
      navigation.dispatch(
        CommonActions.reset({ index: 1, routes: [{ name: 'Menu' }, { name: 'MerchOrdersList' }] }),
      ),
    );
  const { isBusy, isUnsure, send } = useSending(newOrder, {
    // Also behind another tab: nobody may come back to an order that could be sent again.
    onEnd: (ending) => (ending.status === 'done' ? leave() : tellUnsaved(ending)),
  });
  // Whoever goes back to a step now could change what is on its way. The list knows how it ends.
  const pass = useLeaveGuard(isBusy, { onLeave: leave });
  const submit = () => {
    const body = createOrderBody(form, isBelarus);
    // The basket may still hold what the catalogue no longer lists.
    const shown = body.items.filter((wanted) => items.some(({ id }) => id === wanted.merch_product_id));
    void send({ ...body, items: shown });
  };

  return (
    <StepScreen
      title={t('profile.order_merch.check_order.title')}
      isUnsure={isUnsure}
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
            loading={isBusy}
            // It may have been sent from another tab.
            disabled={!canOrder(items)}
            onPress={submit}
            testID="btn_merch_send"
          />
        </>
      }
    >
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
