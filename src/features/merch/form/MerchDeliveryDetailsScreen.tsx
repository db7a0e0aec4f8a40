import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { isPossiblePhone } from '@/core/texts/readPhone';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { isBYCountry, isKZCountry, isRussiaCountry } from '@/store/shop/countrySelectors';
import { getShopPhone } from '@/store/shop/selectors';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input';
import { PhoneInput } from '@/ui/fields/Input/PhoneInput';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { describeForm } from '../parts/Parcel';
import { isRecipientComplete } from './formRules';
import { StepScreen } from './StepScreen';
import { useOrderStep } from './useOrderStep';

/** Who takes the parcel. */
export function MerchDeliveryDetailsScreen() {
  const { navigate } = useAppNavigation();
  const isBelarus = useAppSelector(isBYCountry);
  const hasSeven = useAppSelector((state) => isRussiaCountry(state) || isKZCountry(state));
  const shopPhone = useAppSelector(getShopPhone);
  const { form, change, isUnsure, end } = useOrderStep({
    fields: ['recipient_name', 'recipient_phone', 'comment'],
    isFilled: isRecipientComplete,
    onNext: () => navigate(isBelarus ? 'MerchOrderFinalize' : 'MerchDeliveryType'),
  });
  const { recipient_name: name, recipient_phone: phone, comment } = form;
  useEffect(() => {
    if (!phone && shopPhone) change({ recipient_phone: shopPhone });
    // Only as it opens: a number that the user deletes stays away.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <StepScreen
      title={t('profile.order_merch.order_details.title')}
      isUnsure={isUnsure}
      button={<Button {...end} testID="btn_merch_next" />}
    >
      <View style={styles.group}>
        <Text bold>{t('profile.order_merch.order_details.address_subtitle')}</Text>
        <Text>{describeForm(form, isBelarus).address}</Text>
      </View>
      <View style={styles.group}>
        <Text bold>{t('profile.order_merch.order_details.recipient_subtitle')}</Text>
        <Input
          title={t('profile.order_merch.order_details.name_input.placeholder')}
          value={name}
          onChange={(text) => change({ recipient_name: text })}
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
          onChange={(text) => change({ recipient_phone: text.replace(/\D/g, '') })}
          testID="input_merch_phone"
        />
        {!isPossiblePhone(phone) && (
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
          onChange={(text) => change({ comment: text })}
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
