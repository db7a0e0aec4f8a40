import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { getShopEmailRef } from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
import { useRequest } from '@/store/useRequest';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input';
import { AboveKeyboard } from '@/ui/lists/AboveKeyboard';
import { Screen } from '@/ui/screens/Screen';
import { Text } from '@/ui/texts/Text';
import { fontSizes, rem, spaces } from '@/ui/theme/theme';

import { StepHeader } from '../StepHeader';
import { isShopEmail } from './stepRules';

/** The first step of a new shop: an e-mail address, for whoever wants to give one. */
export function EmailStepScreen() {
  const { push } = useAppNavigation();
  const { isOngoingMode = false } = useRouteParams<'RegistrationEmailRef'>();
  const send = useRequest();
  const stored = useAppSelector(getShopEmailRef);
  const [email, setEmail] = useState(stored);
  const isEntered = isShopEmail(email);

  const goOn = () => {
    // Nobody waits for it: a refusal is told over the next step.
    if (isEntered) void send(shopActions.emailUpdate(email.trim()));
    push('RegistrationMainData', { isOngoingMode });
  };

  return (
    <Screen edges={TOP}>
      <StepHeader showBack countActive={0} />
      <AboveKeyboard>
        <ScrollView
          style={styles.page}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
        >
          <Text kind="h3" role="heading">
            {t('user.lifehacks_email_title')}
          </Text>
          <Input
            autoFocus
            hideInputAccessory
            value={email}
            onChange={setEmail}
            placeholder={t('reg.email')}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            autoCorrect={false}
            returnKeyType="next"
            onSubmitEditing={goOn}
            inputLayout={[styles.field, !!email && styles.typed]}
            testID="input_reg_email"
          />
        </ScrollView>
        <View style={styles.footer}>
          <Button
            kind={isEntered ? 'main' : 'outlined'}
            size="LG"
            title={t(isEntered ? 'common.next' : 'common.skip')}
            paddingHorizontal={spaces.xxl}
            onPress={goOn}
            testID="btn_reg_email"
          />
        </View>
      </AboveKeyboard>
    </Screen>
  );
}

const TOP = ['top'] as const;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: spaces.l, padding: spaces.l },
  field: { fontSize: fontSizes.h3, minHeight: rem(2) },
  typed: { fontWeight: 'bold' },
  footer: { alignItems: 'flex-end', padding: spaces.l },
});
