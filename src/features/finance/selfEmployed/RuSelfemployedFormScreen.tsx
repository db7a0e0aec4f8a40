import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { bindingWish } from '@/store/financeNew/payoutMethodChanges';
import { getFinanceAccount, getRuSEData } from '@/store/financeNew/selectors';
import { useAppSelector } from '@/store/hooks';
import { Button } from '@/ui/buttons/Button';
import { TextLink } from '@/ui/buttons/TextLink';
import { Input } from '@/ui/fields/Input';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Screen } from '@/ui/screens/Screen';
import { Note } from '@/ui/sections/Note';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';
import { useLasting } from '@/ui/time/useLasting';

import { withoutBlanks } from '../forms/cardNumber';
import { usePayoutParams } from '../usePayoutParams';
import { BanNotes } from './BanNotes';
import { BecomeSelfEmployedLink } from './BecomeSelfEmployedLink';
import { describeBan } from './describeBan';

const LONG = 3000;

/** Asks the tax service to let the marketplace issue the shop's receipts, for the first time or again. */
export function RuSelfemployedFormScreen() {
  const params = usePayoutParams();
  const { replace } = useAppNavigation();
  const { inn } = useAppSelector(getFinanceAccount);
  const binding = useAppSelector((state) => getRuSEData(state).fns);
  const { error, hasBan } = binding;
  const { notes, canAsk } = describeBan(binding);
  const [taxNumber, setTaxNumber] = useState(() => String(inn ?? ''));
  const { isBusy: isSending, send } = useSending(bindingWish, {
    isOpen: useNavigation().isFocused,
    onEnd(ending) {
      if (ending.status === 'done') replace('RuSelfemployedTicket', params);
      // The tax service's reasons are texts of the form itself.
      else if (ending.status === 'notDone' || !ending.error.fields) tellEnding(ending);
    },
  });
  const isLong = useLasting(isSending, LONG);

  const refusal = hasBan ? null : error;
  return (
    <Screen edges={['bottom']}>
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <Text kind="h1" role="heading">
          {t(hasBan ? 'profile.requisites.reconnect_fns.title' : 'profile.requisites.connect_fns.title')}
        </Text>
        {hasBan ? (
          <BanNotes reason={binding.banTitle} notes={notes} />
        ) : (
          <>
            <Text color={colors.quietText}>{t('profile.requisites.connect_fns.register_text')}</Text>
            <Text color={colors.quietText}>{t('profile.requisites.connect_fns.about_text')}</Text>
          </>
        )}
        {canAsk && (
          <Input
            cleanSpecialSymbols
            title={t('profile.requisites.connect_fns.inn_input.placeholder')}
            keyboardType="numeric"
            value={taxNumber}
            // Papers show the number in groups.
            onChange={(text) => setTaxNumber(withoutBlanks(text))}
            editable={!isSending}
            hasError={!!refusal}
            testID="input_tax_number"
          />
        )}
        {refusal && (
          <Note kind="error" title={refusal.title} text={refusal.msg}>
            {!!refusal.link_title && !!refusal.link && (
              <TextLink onPress={() => void links.open(refusal.link!)}>{refusal.link_title}</TextLink>
            )}
          </Note>
        )}
        <View style={styles.spacer} />
        {isLong && !hasBan && (
          <Note
            kind="warning"
            title={t('profile.requisites.approve_fns.status_banner.waiting_title')}
            text={t('profile.requisites.approve_fns.status_banner.waiting_text')}
          />
        )}
        {!error && !isSending && !hasBan && (
          <Note kind="warning" text={t('profile.requisites.connect_fns.how_banner.text')}>
            <BecomeSelfEmployedLink />
          </Note>
        )}
        {canAsk && (
          <Button
            title={t('profile.requisites.connect_fns.send_btn')}
            disabled={!taxNumber.trim()}
            loading={isSending}
            onPress={() => void send(taxNumber)}
            testID="btn_tax_request"
          />
        )}
      </KeyboardAwareScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: spaces.l, padding: spaces.l, paddingTop: spaces.s },
  spacer: { flexGrow: 1 },
});
