import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { didSucceed, getResult } from '@/core/request/envelope';
import { fetchAddressHints } from '@/store/merch/merchActions';
import type { MerchAddressHint } from '@/store/merch/types';
import { useRequest } from '@/store/useRequest';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { useDebounce } from '@/ui/time/useDebounce';

import { describeHint, isComplete } from './addressHint';
import { canLookUp } from './formRules';
import { StepScreen } from './StepScreen';
import { useOrderForm } from './useOrderForm';

const QUIET = 500;

/** Where a new order goes, outside Belarus: typed in one text, of which the marketplace makes an address. */
export function MerchDeliveryAddressScreen() {
  const { navigate } = useAppNavigation();
  const send = useRequest();
  const { form, change } = useOrderForm();
  const { address } = form;
  /** The text that was checked last. What the marketplace makes of it belongs to that text alone. */
  const [checked, setChecked] = useState<{ text: string; hint?: MerchAddressHint }>();
  const ask = async (text: string) => {
    setChecked({ text });
    const answer = await send(fetchAddressHints(text));
    const hint = getResult<MerchAddressHint>({ payload: answer?.value }) ?? {};
    setChecked((last) => (last?.text !== text ? last : didSucceed(answer) ? { text, hint } : undefined));
  };
  const check = useDebounce((text: string) => void ask(text), QUIET);
  useEffect(() => check.cancel, [check]);

  const isAsked = checked?.text === address;
  const hint = (isAsked && checked.hint) || form.hint;
  const isFound = isComplete(hint);
  const isChecked = (isAsked && !!checked.hint) || Object.keys(hint).length > 0;
  const type = (text: string) => {
    // What was to be checked is another text by now.
    check.cancel();
    change({ address: text, hint: {} });
  };
  const goOn = () => {
    if (!isComplete(hint)) return;
    change({ address: hint.result, hint, deliveryType: hint.delivery });
    navigate('MerchDeliveryDetails');
  };

  return (
    <StepScreen
      title={t('profile.order_merch.address.title')}
      button={
        <Button
          title={t(
            isFound ? 'profile.order_merch.new_order.next_btn' : 'profile.order_merch.address.check_btn',
          )}
          disabled={!canLookUp(address)}
          disabledColor={colors.disabledGround}
          loading={isAsked && !checked.hint}
          onPress={isFound ? goOn : () => check(address)}
          testID="btn_merch_next"
        />
      }
    >
      <Text kind="d2" color={colors.quietText}>
        {`${t('profile.order_merch.address.about_text')}\n${t('profile.order_merch.address.format_text')}`}
      </Text>
      <Input
        multiline
        title={t('profile.order_merch.address.address_input.placeholder')}
        value={address}
        onChange={type}
        layout={styles.address}
        testID="input_merch_address"
      />
      {isChecked && (
        <Text kind="d2" color={colors.error} role="status">
          {t(`profile.order_merch.address.${isFound ? 'confirm' : 'invalid'}_error_text`)}
        </Text>
      )}
      <View style={styles.parts} testID="merch_address_parts">
        {describeHint(hint).map(({ label, value }) => (
          <Text key={label}>
            <Text kind="inherit" color={colors.quietText}>
              {label}
            </Text>{' '}
            {value || '—'}
          </Text>
        ))}
      </View>
    </StepScreen>
  );
}

const styles = StyleSheet.create({
  address: { minHeight: rem(5) },
  parts: { gap: spaces.s },
});
