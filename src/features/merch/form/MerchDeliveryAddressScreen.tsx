import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { didSucceed } from '@/core/request/envelope';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchAddressHints } from '@/store/merch/merchActions';
import { merchFormUpdateAddress, merchFormUpdateDeliveryType } from '@/store/merch/merchFormActions';
import {
  getMerchFormAddressData,
  getMerchFormAddressHintData,
  isMerchFormAddressHintFetching,
} from '@/store/merch/selectors';
import { useRequest } from '@/store/useRequest';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { useDebounce } from '@/ui/time/useDebounce';

import { describeHint, isComplete } from './addressHint';
import { canLookUp } from './formRules';
import { StepScreen } from './StepScreen';

const QUIET = 500;

/** Where a new order goes, outside Belarus: typed in one text, of which the marketplace makes an address. */
export function MerchDeliveryAddressScreen() {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const send = useRequest();
  const { address } = useAppSelector(getMerchFormAddressData);
  const hint = useAppSelector(getMerchFormAddressHintData);
  const isChecking = useAppSelector(isMerchFormAddressHintFetching);
  /** The text of which the marketplace has last said what it knows, which may be nothing. */
  const [checked, setChecked] = useState<string>();
  const ask = async (text: string) => {
    if (didSucceed(await send(fetchAddressHints(text)))) setChecked(text);
  };
  const check = useDebounce((text: string) => void ask(text), QUIET);
  useEffect(() => check.cancel, [check]);

  const isChecked = Object.keys(hint).length > 0 || checked === address;
  const isFound = isComplete(hint);
  const type = (text: string) => {
    // What was to be checked is another text by now.
    check.cancel();
    dispatch(merchFormUpdateAddress('address', text));
  };
  const goOn = () => {
    if (!isComplete(hint)) return;
    dispatch(merchFormUpdateAddress('address', hint.result));
    dispatch(merchFormUpdateDeliveryType(hint.delivery));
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
          loading={isChecking}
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
