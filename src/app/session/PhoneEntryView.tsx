import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { countryCallingCodes } from '@/app/session/countryCallingCodes';
import { LoginInstead } from '@/app/session/LoginInstead';
import { t } from '@/core/texts/i18n';
import type { TextNameIn } from '@/core/texts/TextKey';
import { attribution } from '@/platform/attribution';
import { TRACKING } from '@/platform/attribution/types';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { collectAdvertisingIds } from '@/store/adjust/collectAdvertisingIds';
import { getAdjustCluster } from '@/store/adjust/selectors';
import { EVENTS } from '@/store/attributionEvents';
import { getAuthErrorMsg } from '@/store/auth/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getAppSettingCountryID, isWAAvailable } from '@/store/setting/selectors';
import { getShopOffertaLink, getShopPrivacyLink } from '@/store/shop/selectors';
import * as codeActions from '@/store/smsConfirmation/codeActions';
import { getSmsConfirmationStatus } from '@/store/smsConfirmation/selectors';
import { Button } from '@/ui/buttons/Button';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { InlineLink } from '@/ui/buttons/InlineLink';
import type { InputHandle } from '@/ui/fields/Input/BaseInput';
import { PhoneInput } from '@/ui/fields/Input/PhoneInput';
import { Screen } from '@/ui/screens/Screen';
import { Text } from '@/ui/texts/Text';
import { colors, rem } from '@/ui/theme/theme';
import { useKeyboardHeight } from '@/ui/screens/useKeyboardHeight';

interface Props {
  /** "reg" for a new shop, anything else for a known one. */
  type: string;
  /** The number is known from before. */
  known?: string;
  /** Has a code sent to the number. */
  onSubmit: (phone: string, useWA: boolean) => void;
}

const SHORTEST_PHONE = 8;

/** Russia, Belarus and Kazakhstan ask for a consent of its own; elsewhere a policy is enough. */
const CONSENT_COUNTRIES = [1, 3, 4];

/** Reports how an iOS user answered the question about tracking, which is asked once. */
async function askForTracking(cluster: string) {
  if ((await attribution.getTrackingStatus()) !== TRACKING.UNDECIDED) return;
  const answer = await attribution.requestTracking();
  attribution.trackEvent(EVENTS.trackingAnswer, {
    is_allowed: answer === TRACKING.ALLOWED ? '1' : '0',
    cluster: String(cluster),
  });
}

/** Takes a phone number, to log in with or to register a shop with. */
export function PhoneEntryView({ type, known, onSubmit }: Props) {
  const dispatch = useAppDispatch();
  const { isFetching, hasError } = useAppSelector(getSmsConfirmationStatus);
  const errorMsg = useAppSelector(getAuthErrorMsg);
  const cluster = useAppSelector(getAdjustCluster);
  const hasWhatsApp = useAppSelector(isWAAvailable);
  const [phone, setPhone] = useState(
    () => known ?? countryCallingCodes[device.countryCode.toUpperCase()] ?? '',
  );
  const field = useRef<InputHandle>(null);
  const hasOpened = useRef(false);
  const isKeyboardShown = useKeyboardHeight() > 0;

  useEffect(() => {
    dispatch(collectAdvertisingIds());
    dispatch(codeActions.flush());
    askForTracking(cluster);
    // Once, when the screen opens: a cluster that changes later asks nothing again.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [dispatch]);

  // Whoever comes back from the code wants to change the number.
  useFocusEffect(
    useCallback(() => {
      if (hasOpened.current) field.current?.focusInput();
      hasOpened.current = true;
    }, []),
  );

  const isRegistration = type === 'reg';
  const isFilled = phone.replace(/ /g, '').length >= SHORTEST_PHONE;
  const hasButtons = isFilled && !(isRegistration && hasError);

  const submit = (useWA: boolean) => {
    if (!isFilled || isFetching) return;
    Keyboard.dismiss();
    onSubmit(phone, useWA);
  };
  const onEdit = (text: string) => {
    setPhone(text);
    if (hasError) dispatch(codeActions.flush());
  };

  return (
    <Screen edges={isKeyboardShown ? ['top'] : ['top', 'bottom']}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <ScrollView
          style={styles.page}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
        >
          <Text kind="h1">{t(isRegistration ? 'start.reg_scene_title' : 'start.auth_scene_title')}</Text>
          <Text>{t('start.auth_reg_desc')}</Text>
          <PhoneInput
            ref={field}
            testID="input_login"
            autoFocus
            value={phone}
            onChange={onEdit}
            returnKeyType="send"
            onSubmitEditing={() => {
              if (hasButtons) submit(false);
            }}
            hasError={hasError}
            inputLayout={phone ? styles.typed : undefined}
          />
          {errorMsg !== '' && (
            <Text color={colors.red} role="alert" testID="phone_error">
              {errorMsg}
            </Text>
          )}
          {isRegistration && hasError && <LoginInstead phone={phone} />}
          <Agreement />
        </ScrollView>
        {hasButtons && (
          <View style={styles.buttons}>
            {isFetching ? (
              <View style={styles.loader}>
                <DotsLoader />
              </View>
            ) : (
              <>
                <Button
                  size="LG"
                  title={t('start.auth_reg_send_sms_btn')}
                  onPress={() => submit(false)}
                  testID="btn_send_sms"
                />
                {hasWhatsApp && (
                  <Button
                    kind="outlined"
                    size="LG"
                    title={t('start.auth_reg_send_whatsapp_btn')}
                    onPress={() => submit(true)}
                    testID="btn_send_whatsapp"
                  />
                )}
              </>
            )}
          </View>
        )}
      </KeyboardAvoidingView>
    </Screen>
  );
}

function Agreement() {
  const offer = useAppSelector(getShopOffertaLink);
  const privacy = useAppSelector(getShopPrivacyLink);
  const country = useAppSelector(getAppSettingCountryID);
  const text = (name: TextNameIn<'start.auth_reg_agreement'>) => t(`start.auth_reg_agreement.${name}`);
  const [and, second] = CONSENT_COUNTRIES.includes(Number(country))
    ? (['text_2', 'personal_data_link'] as const)
    : (['text_3', 'personal_data_policies_link'] as const);
  return (
    <Text kind="d2">
      {text('text_1')}{' '}
      <InlineLink onPress={() => links.open(offer)}>{text('agency_agreement_link')}</InlineLink> {text(and)}{' '}
      <InlineLink onPress={() => links.open(privacy)}>{text(second)}</InlineLink>
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: rem(1), paddingTop: rem(2), gap: rem(0.75) },
  typed: { fontWeight: 'bold' },
  buttons: { padding: rem(1), gap: rem(0.75) },
  loader: { alignItems: 'center', paddingVertical: rem(1) },
});
