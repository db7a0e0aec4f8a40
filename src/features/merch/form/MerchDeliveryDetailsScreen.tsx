import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { isPossiblePhone } from '@/core/texts/readPhone';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { merchFormUpdateAddress } from '@/store/merch/merchFormActions';
import { getMerchFormAddressData } from '@/store/merch/selectors';
import type { MerchDeliveryAddress } from '@/store/merch/types';
import { isBYCountry, isKZCountry, isRussiaCountry } from '@/store/shop/countrySelectors';
import { getShopPhone } from '@/store/shop/selectors';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input';
import { PhoneInput } from '@/ui/fields/Input/PhoneInput';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { describeForm } from '../parts/Parcel';
import { StepScreen } from './StepScreen';
import { useFormClearing } from './useFormClearing';
import { useStepEnd } from './useStepEnd';

/** Who takes the parcel. */
export function MerchDeliveryDetailsScreen() {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const isBelarus = useAppSelector(isBYCountry);
  const hasSeven = useAppSelector((state) => isRussiaCountry(state) || isKZCountry(state));
  const shopPhone = useAppSelector(getShopPhone);
  const address = useAppSelector((state) => describeForm(state).address);
  const {
    recipient_name: name,
    recipient_phone: phone = '',
    comment,
  } = useAppSelector(getMerchFormAddressData);
  const isPhoneValid = isPossiblePhone(phone);

  const set = (field: keyof MerchDeliveryAddress) => (text: string) =>
    void dispatch(merchFormUpdateAddress(field, text));
  useEffect(() => {
    if (!phone && shopPhone) dispatch(merchFormUpdateAddress('recipient_phone', shopPhone));
    // Only as it opens: a number that the user deletes stays away.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  const { isEdit, isUnsure, end } = useStepEnd({
    isFilled: !!name && isPhoneValid,
    onNext: () => navigate(isBelarus ? 'MerchOrderFinalize' : 'MerchDeliveryType'),
  });
  useFormClearing(isEdit);

  return (
    <StepScreen
      title={t('profile.order_merch.order_details.title')}
      isUnsure={isUnsure}
      button={<Button {...end} testID="btn_merch_next" />}
    >
      <View style={styles.group}>
        <Text bold>{t('profile.order_merch.order_details.address_subtitle')}</Text>
        <Text>{address}</Text>
      </View>
      <View style={styles.group}>
        <Text bold>{t('profile.order_merch.order_details.recipient_subtitle')}</Text>
        <Input
          title={t('profile.order_merch.order_details.name_input.placeholder')}
          value={name}
          onChange={set('recipient_name')}
          autoComplete="name"
          testID="input_merch_name"
        />
        <PhoneInput
          skipPrefix
          title={t('profile.order_merch.order_details.phone_input.placeholder')}
          placeholder={undefined}
          minValue={hasSeven ? '7' : ''}
          value={phone}
          // Without the blanks between its groups, as the marketplace wants it.
          onChange={(text) => set('recipient_phone')(text.replace(/\D/g, ''))}
          testID="input_merch_phone"
        />
        {!isPhoneValid && (
          <Text kind="d2" color={colors.quietText}>
            {t(`profile.order_merch.order_details.phone_input.${isBelarus ? 'by_tip' : 'tip'}`)}
          </Text>
        )}
      </View>
      <View style={styles.group}>
        <Text bold>{t('profile.order_merch.order_details.comment_subtitle')}</Text>
        <Text kind="d2" color={colors.quietText}>
          {t('profile.order_merch.order_details.comment_text')}
        </Text>
        <Input
          multiline
          title={t('profile.order_merch.order_details.comment_input.placeholder')}
          value={comment}
          onChange={set('comment')}
          layout={styles.comment}
          testID="input_merch_comment"
        />
      </View>
    </StepScreen>
  );
}

const styles = StyleSheet.create({
  group: { gap: spaces.s },
  comment: { minHeight: rem(5) },
});
