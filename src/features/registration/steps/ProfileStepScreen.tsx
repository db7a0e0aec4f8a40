import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { useRequest } from '@/store/useRequest';
import { getUserStatus } from '@/store/userNew/selectors';
import * as userActions from '@/store/userNew/userActions';
import { Input } from '@/ui/fields/Input';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useHeaderSubmit } from '@/ui/screens/useHeaderSubmit';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { isNameComplete } from './stepRules';
import { useStepHeader } from './useStepHeader';

/** Asks who works here. As a step of the registration it goes on by itself. */
export function ProfileStepScreen() {
  useStepHeader();
  const isStep = useRoute().name === 'RegistrationProfile';
  const { navigate } = useAppNavigation();
  const send = useRequest();
  const status = useAppSelector(getUserStatus);
  const [name, setName] = useState('');
  const isFilled = isNameComplete(name);

  const submit = () => void send(userActions.profileUpdate({ name }));
  useHeaderSubmit({
    ...status,
    isFilled,
    onSubmit: submit,
    onSuccess: () => isStep && navigate('RegistrationFinance'),
  });
  return (
    <FormScreenLayout
      isFilled={isFilled}
      isFetching={status.isFetching}
      onSubmit={submit}
      pushUp={Platform.OS === 'ios' ? rem(10.5) : rem(8)}
      submitTestID="btn_profile"
      renderContent={() => (
        <View style={styles.fields}>
          {!isStep && (
            <Text kind="h1" role="heading">
              {t('user.profile_title')}
            </Text>
          )}
          <Text kind="h3">{t('user.no_name_input_title')}</Text>
          <Input
            title={t('user.profile_name')}
            value={name}
            onChange={setName}
            autoCorrect={false}
            contextMenuHidden
            testID="input_profile_name"
          />
          <Text kind="d2" color={colors.quietText}>
            {t('user.name_text')}
          </Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ fields: { gap: spaces.m } });
