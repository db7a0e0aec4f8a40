import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { getShopAddress } from '@/store/shop/selectors';
import { RadioMark } from '@/ui/fields/CheckMark';
import { Input } from '@/ui/fields/Input';
import { PhoneInput } from '@/ui/fields/Input/PhoneInput';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, rem } from '@/ui/theme/theme';

const RUSSIAN_MOBILE = '79';
const LONGEST_INCOMPLETE = 10;

/** Calls a courier of the postal service. That service takes no calls from here yet, so the form can't be sent. */
export function CdekCourierPullUp() {
  const { city, addresses } = useAppSelector(getShopAddress);
  const [phone, setPhone] = useState(RUSSIAN_MOBILE);
  const [hasPhoneError, setPhoneError] = useState(false);
  const [isPhoneEdited, setPhoneEdited] = useState(false);
  const [comment, setComment] = useState('');

  const changePhone = (text: string) => {
    setPhone(text);
    setPhoneEdited(true);
    setPhoneError(false);
  };
  const checkPhone = () =>
    setPhoneError(isPhoneEdited && phone.replace(/\s/g, '').length <= LONGEST_INCOMPLETE);
  return (
    <PullUp.Component
      fillAll
      showDisabledSubmit
      uid={PullUp.UID.CDEK_COURIER}
      extraScrollHeight={rem(8)}
      submitTitle={t('common.continue')}
    >
      <PullUp.Page title={t('order.cdek.title')}>
        <View>
          <Text kind="d2" color={colors.quietText}>
            {t('reg.map.shop_addres_title')}
          </Text>
          <Text>{[city, addresses[0]?.address].filter(Boolean).join(', ')}</Text>
        </View>
        <PhoneInput
          hideInputAccessory
          title={t('profile.order_merch.order_details.phone_input.placeholder')}
          value={phone}
          onChange={changePhone}
          onEnd={checkPhone}
          hasError={hasPhoneError}
        />
        {hasPhoneError && (
          <Text kind="d2" color={colors.error}>
            {t('requisites_kz.errors.phone_error')}
          </Text>
        )}
        <Input multiline title={t('common.comment')} value={comment} onChange={setComment} />
        <Text bold>{t('order.when')}</Text>
        <View style={styles.day}>
          <Text>{t('common.today')}</Text>
          <RadioMark checked={false} />
        </View>
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  day: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
