import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { dialogs } from '@/platform/dialogs';
import { tellEnding } from '@/store/changes/changeActions';
import { shopProfileForm } from '@/store/shop/shopForms';
import { useForm } from '@/store/unfinished/useForm';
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
  const [isSaved, setSaved] = useState(false);
  const {
    values: { name, phone },
    ...form
  } = useForm(shopProfileForm, undefined, {
    isOpen: useNavigation().isFocused,
    onEnd(ending) {
      setSaved(ending.status === 'done');
      tellEnding(ending);
    },
  });
  const [canChangeName] = useState(!name || 'name' in form.typed);
  const isFilled = form.isTouched && name !== '' && phone !== '';
  const save = () => void form.save();
  useHeaderSubmit({
    isFilled,
    isDirty: form.isTouched,
    isFetching: form.isSaving,
    isSuccessful: isSaved,
    onSubmit: save,
    onDrop: form.forget,
    onSuccess: () => {
      dialogs.alert(t('settings.success'), undefined, [{ text: t('common.ok') }]);
      goBack();
    },
  });
  return (
    <FormScreenLayout
      mode="edit"
      isFilled={isFilled}
      isFetching={form.isSaving}
      onSubmit={save}
      submitTestID="btn_shop_profile"
      renderContent={() => (
        <View style={styles.fields}>
          <Input
            title={t('reg.name')}
            value={name}
            editable={canChangeName}
            onChange={(text) => form.change({ name: text })}
            testID="input_shop_name"
          />
          <PhoneInput
            title={t('settings_united.shop_phone')}
            value={phone}
            onChange={(text) => form.change({ phone: text })}
            testID="input_shop_phone"
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ fields: { gap: spaces.l } });
