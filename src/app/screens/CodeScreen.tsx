import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { enterApp } from '@/app/session/enterApp';
import { LoginInstead } from '@/app/session/LoginInstead';
import { useResendTimer } from '@/app/session/useResendTimer';
import { showPhone } from '@/core/texts/readPhone';
import { t } from '@/core/texts/i18n';
import { tellRefusal } from '@/core/request/tellRefusal';
import { twoDigits } from '@/core/time/time';
import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { isAuthLoggedIn } from '@/store/auth/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import * as geoPermissionActions from '@/store/permissions/geoPermissionActions';
import { isPermissionGeoGranted, isPermissionGeoRequestable } from '@/store/permissions/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { isWAAvailable } from '@/store/setting/selectors';
import * as codeActions from '@/store/smsConfirmation/codeActions';
import { getSmsErrorMsg, getSmsSubmitStatus } from '@/store/smsConfirmation/selectors';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { Input } from '@/ui/fields/Input';
import type { InputHandle } from '@/ui/fields/Input/BaseInput';
import { Screen } from '@/ui/screens/Screen';
import { Text } from '@/ui/texts/Text';
import { TextLink } from '@/ui/buttons/TextLink';
import { colors, rem } from '@/ui/theme/theme';

const CODE_LENGTH = 4;

/** Takes the code that was sent to the phone, and sends it on as soon as it is complete. */
export function CodeScreen() {
  const dispatch = useAppDispatch();
  const { goBack, setParams } = useAppNavigation<'Code'>();
  const { phone = '', type = 'login', onSubmit, onSuccess, useWA = false } = useRouteParams<'Code'>();
  const { isFetching, isSuccessful, ...submit } = useAppSelector(getSmsSubmitStatus);
  const errorMsg = useAppSelector(getSmsErrorMsg);
  const isLoggedIn = useAppSelector(isAuthLoggedIn);
  const isCourier = useAppSelector(isUserCourier);
  const isGeoGranted = useAppSelector(isPermissionGeoGranted);
  const isGeoRequestable = useAppSelector(isPermissionGeoRequestable);
  const hasWhatsApp = useAppSelector(isWAAvailable);
  const [code, setCode] = useState('');
  const [hasSent, setSent] = useState(false);
  // Before that, an error is about a code for another number.
  const hasError = hasSent && submit.hasError;
  const { secLeft, showResend, restart } = useResendTimer();
  const field = useRef<InputHandle>(null);

  const onChange = (typed: string) => {
    // A code may be pasted with blanks in it.
    const digits = typed.replace(/\D/g, '');
    // Whoever types on after a refused code begins a new one, without deleting the old.
    const start = hasError && digits.length > CODE_LENGTH ? CODE_LENGTH : 0;
    const text = digits.slice(start, start + CODE_LENGTH);
    setCode(text);
    if (text.length !== CODE_LENGTH || text === code) return;
    setSent(true);
    onSubmit?.(text);
  };
  const resend = (byWhatsApp: boolean) => {
    setParams({ useWA: byWhatsApp });
    restart();
    field.current?.focusInput();
    // Nobody should wait for a code that was refused.
    dispatch(codeActions.requestCode(phone, type, byWhatsApp)).then(tellRefusal, () => undefined);
  };

  const wasSuccessful = useRef(isSuccessful);
  useEffect(() => {
    if (isSuccessful && !wasSuccessful.current) {
      if (!isGeoGranted && isGeoRequestable && !isCourier) dispatch(geoPermissionActions.askGeoStatus(true));
      onSuccess?.();
    }
    wasSuccessful.current = isSuccessful;
  });

  const wasLoggedIn = useRef(isLoggedIn);
  useEffect(() => {
    if (isLoggedIn && !wasLoggedIn.current) dispatch(enterApp({ isNewShop: type === 'reg' }));
    wasLoggedIn.current = isLoggedIn;
  }, [dispatch, isLoggedIn, type]);

  const resendLinks = [
    <TextLink key="sms" testID="btn_resend_sms" onPress={() => resend(false)}>
      {t(useWA ? 'reg.send_sms_code' : 'reg.resend_sms_code')}
    </TextLink>,
    hasWhatsApp && (
      <TextLink key="whatsapp" testID="btn_resend_whatsapp" onPress={() => resend(true)}>
        {t(useWA ? 'reg.resend_whatsapp_code' : 'reg.send_whatsapp_code')}
      </TextLink>
    ),
  ];

  return (
    <Screen>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text kind="h2">{t(useWA ? 'reg.whatsapp_title' : 'reg.sms_title')}</Text>
        <View style={styles.row}>
          <Text bold>{showPhone(phone)}</Text>
          <TextLink onPress={goBack} testID="btn_change_phone">
            {t('reg.change_phone')}
          </TextLink>
        </View>
        <View style={styles.row}>
          <Input
            ref={field}
            testID="input_smscode"
            autoFocus
            hideInputAccessory
            value={code}
            onChange={onChange}
            placeholder="****"
            keyboardType="numeric"
            autoComplete="one-time-code"
            maxLength={4 * CODE_LENGTH}
            hasError={hasError}
            layout={styles.code}
            inputLayout={code ? styles.typed : undefined}
          />
          {isFetching && <DotsLoader />}
        </View>
        {hasError && errorMsg !== '' && (
          <Text color={colors.red} role="alert" testID="sms_error">
            {errorMsg}
          </Text>
        )}
        {hasError && type === 'reg' && <LoginInstead phone={phone} />}
        {showResend ? (
          <View style={useWA ? styles.linksReversed : styles.links}>{resendLinks}</View>
        ) : (
          <Text kind="d2" color={colors.quietText}>
            {t(useWA ? 'reg.resend_whatsapp_code_timer' : 'reg.resend_sms_code_timer')} 00:
            {twoDigits(secLeft)}
          </Text>
        )}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: rem(1), paddingTop: rem(2), gap: rem(1) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: rem(1) },
  code: { width: rem(8) },
  typed: { fontWeight: 'bold' },
  // As far apart as each one's reach needs.
  links: { alignItems: 'flex-start', gap: rem(1) },
  linksReversed: { flexDirection: 'column-reverse', alignItems: 'flex-start', gap: rem(1) },
});
