import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { belAreaItems, belSettlementTypeItems, belStreetTypeItems } from '@/store/merch/belAddressOptions';
import { DELIVERY_TYPE } from '@/store/merch/merchConstants';
import type { BelAddress } from '@/store/merch/types';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input';
import { DIGIT } from '@/ui/fields/Input/typedText';
import { ListPicker } from '@/ui/pickers/ListPicker';
import { Note } from '@/ui/sections/Note';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { CAPITAL, isBelAddressComplete, isPostalCodeShort, POSTAL_CODE_LENGTH } from './formRules';
import { StepScreen } from './StepScreen';
import { useOrderStep } from './useOrderStep';

const CAPITAL_NAME = 'Минск';
const POSTAL_CODE = Array.from({ length: POSTAL_CODE_LENGTH }, () => DIGIT);

/** Where an order goes in Belarus: an address by its parts, as the post wants it. */
export function MerchDeliveryAddressBelScreen() {
  const { navigate } = useAppNavigation();
  const [isConfirmed, setConfirmed] = useState(false);
  const [isCodeFocused, setCodeFocused] = useState(false);
  const { form, change, isEdit, isUnsure, end } = useOrderStep({
    fields: ['belAddress', 'deliveryType'],
    isFilled: ({ belAddress }) => isBelAddressComplete(belAddress),
    onNext: () => (isConfirmed ? navigate('MerchDeliveryDetails') : setConfirmed(true)),
  });

  const { belAddress: address, deliveryType } = form;
  const { postal_code: code = '' } = address;
  const isCodeShort = !isCodeFocused && code !== '' && isPostalCodeShort(code);

  const set = (parts: Partial<BelAddress>) =>
    change({
      belAddress: { ...address, ...parts },
      deliveryType: deliveryType || DELIVERY_TYPE.BEL_POST,
    });
  const setRegion = (region: string) =>
    set(
      region === CAPITAL.value
        ? {
            region,
            area_with_type: '',
            settlement_type: belSettlementTypeItems[0].value,
            settlement: CAPITAL_NAME,
          }
        : { region },
    );
  /** A field of the address: its value, and what typing does to it. */
  const field = (name: keyof BelAddress) => ({
    value: address[name] ?? '',
    onChange: (text: string) => set({ [name]: text }),
    testID: `input_merch_${name}`,
  });

  return (
    <StepScreen
      title={t('profile.order_merch.address.title')}
      isUnsure={isUnsure}
      button={
        <Button
          {...end}
          {...(!isEdit && {
            title: t(
              isConfirmed
                ? 'profile.order_merch.new_order.next_btn'
                : 'profile.order_merch.address.confirm_btn',
            ),
          })}
          testID="btn_merch_next"
        />
      }
    >
      <Note icon="local-shipping" text={t('profile.order_merch.address_rb.delivery_banner.belpost_text')} />
      <View style={styles.group}>
        <Input
          {...field('postal_code')}
          title={t('profile.order_merch.address_rb.postal_input.placeholder')}
          keyboardType="number-pad"
          useMask={POSTAL_CODE}
          hasError={isCodeShort}
          onStart={() => setCodeFocused(true)}
          onEnd={() => setCodeFocused(false)}
        />
        {isCodeShort && (
          <Text kind="d2" color={colors.error} role="alert">
            {t('profile.order_merch.address_rb.postal_input.digit_error')}
          </Text>
        )}
        <ListPicker
          {...field('region')}
          title={t('profile.order_merch.address_rb.region_select.placeholder')}
          items={belAreaItems}
          onChange={setRegion}
        />
        <Input
          {...field('area_with_type')}
          title={t('profile.order_merch.address_rb.district_input.placeholder')}
        />
      </View>
      <View style={styles.group}>
        <Text bold>{t('profile.order_merch.address_rb.city_subtitle')}</Text>
        <ListPicker
          {...field('settlement_type')}
          title={t('profile.order_merch.address_rb.city_type_select.placeholder')}
          items={belSettlementTypeItems}
        />
        <Input {...field('settlement')} title={t('profile.order_merch.address_rb.city_input.placeholder')} />
      </View>
      <View style={styles.group}>
        <Text bold>{t('profile.order_merch.address_rb.street_subtitle')}</Text>
        <ListPicker
          {...field('street_type')}
          title={t('profile.order_merch.address_rb.street_type_select.placeholder')}
          items={belStreetTypeItems}
        />
        <Input {...field('street')} title={t('profile.order_merch.address_rb.street_input.placeholder')} />
      </View>
      <View style={styles.group}>
        <Text bold>{t('profile.order_merch.address_rb.building_subtitle')}</Text>
        <View style={styles.pair}>
          <Input
            {...field('house')}
            title={t('profile.order_merch.address_rb.building_input.placeholder')}
            layout={styles.half}
          />
          <Input
            {...field('block')}
            title={t('profile.order_merch.address_rb.block_input.placeholder')}
            keyboardType="number-pad"
            layout={styles.half}
          />
        </View>
        <Input {...field('flat')} title={t('profile.order_merch.address_rb.flat_input.placeholder')} />
      </View>
    </StepScreen>
  );
}

const styles = StyleSheet.create({
  group: { gap: spaces.m },
  pair: { flexDirection: 'row', gap: spaces.m },
  half: { flex: 1 },
});
