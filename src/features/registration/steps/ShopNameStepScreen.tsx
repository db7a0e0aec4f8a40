import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { getShopName, getShopNameStatus } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import { useRequest } from '@/store/useRequest';
import { TextLink } from '@/ui/buttons/TextLink';
import { Input } from '@/ui/fields/Input';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { spaces } from '@/ui/theme/theme';

import { useStepHeader } from './useStepHeader';
import { withStepForm, type StepForm } from './withStepForm';

interface Props {
  name: string;
  isFetching: boolean;
  hasError: boolean;
  isSuccessful: boolean;
  onSubmit: (values: Record<string, string>) => void;
}

const Form = withStepForm<Props>(ShopNameForm, ({ name }) => [
  { key: 'name', defaultValue: name, validate: (text) => text.trim() !== '' },
  { key: 'refCode', defaultValue: '' },
]);

/** The shop's name, and the code of whoever has recommended the marketplace. */
export function ShopNameStepScreen() {
  useStepHeader();
  const send = useRequest();
  return (
    <Form
      {...useAppSelector(getShopNameStatus)}
      name={useAppSelector(getShopName)}
      onSubmit={({ name, refCode }) => void send(shopActions.nameAndRefCodeUpdate({ name, refCode }))}
    />
  );
}

function ShopNameForm({ form, isFetching }: Omit<Props, 'onSuccess'> & { form: StepForm }) {
  const [hasCode, setHasCode] = useState(false);
  return (
    <FormScreenLayout
      title={t('reg.name_title')}
      isFilled={form.isReadyForSubmit || isFetching}
      isFetching={isFetching}
      onSubmit={form.onSubmit}
      submitTestID="btn_reg_name"
      renderContent={() => (
        <View style={styles.fields}>
          <Input
            autoFocus
            title={t('reg.name')}
            value={form.values.name}
            onChange={(text) => form.set('name', text)}
            hasError={form.itemHasError('name')}
            testID="input_reg_name"
          />
          {hasCode ? (
            <Input
              autoFocus
              forceClearBtn
              title={t('reg.ref_code')}
              value={form.values.refCode}
              onChange={(text) => form.set('refCode', text)}
              onClear={() => setHasCode(false)}
              testID="input_reg_code"
            />
          ) : (
            <TextLink onPress={() => setHasCode(true)} testID="btn_reg_code">
              {t('reg.i_got_ref_code')}
            </TextLink>
          )}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ fields: { gap: spaces.l } });
