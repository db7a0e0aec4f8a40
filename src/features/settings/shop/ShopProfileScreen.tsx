import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { didSucceed } from '@/core/request/envelope';
import { dialogs } from '@/platform/dialogs';
import { useAppSelector } from '@/store/hooks';
import { getShopName, getShopPhone } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import { useRequest } from '@/store/useRequest';
import { Input } from '@/ui/fields/Input';
import { PhoneInput } from '@/ui/fields/Input/PhoneInput';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useHeaderSubmit } from '@/ui/screens/useHeaderSubmit';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { spaces } from '@/ui/theme/theme';

/** The shop's phone, and its name as long as it has none. */
export function ShopProfileScreen() {
  useScreenHeader({ title: t('settings_united.shop_profile') });
  const { goBack } = useAppNavigation();
  const send = useRequest();
  const storedName = useAppSelector(getShopName);
  const storedPhone = useAppSelector(getShopPhone);
  const [canChangeName] = useState(!storedName);
  const [name, setName] = useState(storedName);
  const [phone, setPhone] = useState(storedPhone);
  const [isDirty, setDirty] = useState(false);
  const [progress, setProgress] = useState<'none' | 'sending' | 'saved'>('none');
  const isFilled = isDirty && name !== '' && phone !== '';
  const isFetching = progress === 'sending';

  const save = async () => {
    setProgress('sending');
    const answer = await send(
      phone === storedPhone ? shopActions.nameUpdate(name) : shopActions.phoneAndNameUpdate(phone, name),
    );
    setProgress(didSucceed(answer) ? 'saved' : 'none');
  };
  useHeaderSubmit({
    isFilled,
    isDirty,
    isFetching,
    isSuccessful: progress === 'saved',
    onSubmit: () => void save(),
    onSuccess: () => {
      dialogs.alert(t('settings.success'), undefined, [{ text: t('common.ok') }]);
      goBack();
    },
  });
  return (
    <FormScreenLayout
      mode="edit"
      isFilled={isFilled}
      isFetching={isFetching}
      onSubmit={() => void save()}
      submitTestID="btn_shop_profile"
      renderContent={() => (
        <View style={styles.fields}>
          <Input
            title={t('reg.name')}
            value={name}
            editable={canChangeName}
            onChange={(text) => {
              setName(text);
              setDirty(true);
            }}
            testID="input_shop_name"
          />
          <PhoneInput
            title={t('settings_united.shop_phone')}
            value={phone}
            onChange={(text) => {
              setPhone(text);
              setDirty(true);
            }}
            testID="input_shop_phone"
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ fields: { gap: spaces.l } });
