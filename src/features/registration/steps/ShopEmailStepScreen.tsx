import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { isEmailValid } from '@/core/texts/isEmailValid';
import { useAppSelector } from '@/store/hooks';
import { getShopEmail } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import { useFormRequest } from '@/store/useFormRequest';
import { Input } from '@/ui/fields/Input';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useHeaderSubmit } from '@/ui/screens/useHeaderSubmit';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { useStepHeader } from './useStepHeader';

/** The shop's e-mail address, which no other shop may have. */
export function ShopEmailStepScreen() {
  useStepHeader();
  const { isFetching } = useAppSelector(getShopEmail).updateStatus;
  const { submit, refusal, forgetRefusal } = useFormRequest({
    usualReason: t('reg.email_error'),
    isOpen: useIsOpen(),
  });
  const [email, setEmail] = useState('');
  const [isSaved, setSaved] = useState(false);
  const isFilled = isEmailValid(email) && !refusal;

  const save = async () => {
    if (await submit(shopActions.emailUpdate(email))) setSaved(true);
  };
  useHeaderSubmit({
    isFilled,
    isDirty: email !== '' && !isSaved,
    isFetching,
    onSubmit: () => void save(),
  });
  return (
    <FormScreenLayout
      title={t('reg.email_title')}
      isFilled={isFilled}
      isFetching={isFetching}
      onSubmit={() => void save()}
      submitTestID="btn_reg_shop_email"
      renderContent={() => (
        <>
          <Input
            autoFocus
            title={t('reg.email')}
            value={email}
            onChange={(text) => {
              setEmail(text);
              setSaved(false);
              forgetRefusal();
            }}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            autoCorrect={false}
            hasError={!!refusal}
            testID="input_reg_shop_email"
          />
          {!!refusal && (
            <Text kind="d2" color={colors.error} role="alert" style={{ marginTop: spaces.xs }}>
              {refusal}
            </Text>
          )}
        </>
      )}
    />
  );
}
