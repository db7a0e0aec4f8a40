import { useEffect, useEffectEvent } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { GeoPermissionPullUp } from '@/features/permissions/GeoPermissionPullUp';
import { tellEnding } from '@/store/changes/changeActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getRegistrationAddress, getShopAddressAutocompleteAddressFull } from '@/store/shop/selectors';
import { restoreAddress } from '@/store/shop/shopAddressActions';
import { isBegun } from '@/store/unfinished/unfinishedWork';
import { useForm } from '@/store/unfinished/useForm';
import { workOf } from '@/store/unfinished/workOf';
import { CheckRow } from '@/ui/fields/CheckRow';
import { Input } from '@/ui/fields/Input';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { Screen } from '@/ui/screens/Screen';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { useChange } from '@/ui/time/useChange';

import { AddressField } from '../address/AddressField';
import { isFullAddress } from './isFullAddress';
import { mainDataForm, NO_ADDRESS } from './mainDataForm';
import { StepHeader } from '../StepHeader';
import { WhenShopIsKnown } from '../WhenShopIsKnown';

/** The shop's name, where it delivers from, and whether customers may come by. */
export const MainDataScreen = () => (
  <Screen edges={TOP}>
    <StepHeader showBack countActive={1} />
    <WhenShopIsKnown>
      <MainDataForm />
    </WhenShopIsKnown>
    <GeoPermissionPullUp />
  </Screen>
);

function MainDataForm() {
  const { navigate, leaveFor, goBack } = useAppNavigation();
  const { isOngoingMode = false, isEmptyFinance = false } = useRouteParams<'RegistrationMainData'>();
  const address = useAppSelector(getShopAddressAutocompleteAddressFull);
  const dispatch = useAppDispatch();
  const { values, change, forget, isTouched, isSaving, ...form } = useForm(mainDataForm, undefined, {
    isOpen: useIsOpen(),
    onEnd: tellEnding,
  });
  const saved = useAppSelector(getRegistrationAddress);
  // The address is chosen on screens of its own, which know nothing of an earlier run of the app, nor of what was given up
  // here. A place that was found only after the user had left isn't chosen either.
  const restore = useEffectEvent(() => {
    const { address: begun } = values;
    const isChosen = Object.keys(address).length > 0;
    const isNobodys = isChosen && begun === NO_ADDRESS && address.formatted_address !== saved;
    if (isNobodys || (!isChosen && begun !== NO_ADDRESS)) dispatch(restoreAddress(begun));
  });
  useEffect(() => {
    Keyboard.dismiss();
    restore();
  }, []);
  useChange(address, () => change({ address }));

  /** Whether all is saved: what was changed meanwhile isn't. */
  const save = async () => (await form.save())?.status === 'done' && !dispatch(isBegun(workOf(mainDataForm)));
  const pass = useLeaveGuard(isTouched && !isSaving, {
    onDrop: forget,
    onSave: async () => {
      if (await save()) pass(goBack);
    },
  });
  const goOn = async () => {
    if (!(await save())) return;
    if (isFullAddress(address)) navigate('RegistrationFinanceType', { isOngoingMode });
    else if (isEmptyFinance) pass(goBack);
    else leaveFor('OrdersList');
  };

  return (
    <FormScreenLayout
      isFilled
      isFetching={isSaving}
      onSubmit={() => void goOn()}
      pushUp={rem(10)}
      submitTestID="btn_main_data"
      renderContent={() => (
        <View style={styles.blocks}>
          <Text kind="h1" role="heading">
            {t('user.main_data_reg_title')}
          </Text>
          <Input
            title={t('reg.name')}
            value={values.name}
            onChange={(text) => change({ name: text })}
            editable={!isSaving}
            autoCorrect={false}
            testID="input_shop_name"
          />
          <View style={styles.block}>
            <Text kind="h3">{t('reg.address_title')}</Text>
            <Text kind="d2" color={colors.quietText}>
              {t('user.main_data_reg_desc')}
            </Text>
            <AddressField />
          </View>
          <View style={styles.block}>
            <Text kind="h3">{t('orders.delivery')}</Text>
            <CheckRow
              checked={values.hasPickup}
              title={t('reg_self_delivery')}
              // The name's last letter is a Cyrillic one.
              text={t('reg_self_delivery_desс')}
              onPress={() => change({ hasPickup: !values.hasPickup })}
              testID="check_pickup"
            />
          </View>
        </View>
      )}
    />
  );
}

const TOP = ['top'] as const;

const styles = StyleSheet.create({
  blocks: { gap: spaces.xl },
  block: { gap: spaces.s },
});
