import { useEffect, useEffectEvent, useMemo } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { didSucceed } from '@/core/request/envelope';
import { GeoPermissionPullUp } from '@/features/permissions/GeoPermissionPullUp';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getShopAddressAutocompleteAddressFull,
  getShopAddressUpdateStatus,
  getShopDelivery,
  getShopName,
} from '@/store/shop/selectors';
import { restoreAddress } from '@/store/shop/shopAddressActions';
import * as shopActions from '@/store/shop/shopActions';
import { useUnfinished } from '@/store/unfinished/useUnfinished';
import { useRequest } from '@/store/useRequest';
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
import { describeMainData, type MainDataValues } from './describeMainData';
import { isFullAddress } from './isFullAddress';
import { StepHeader } from '../StepHeader';
import { WhenShopIsKnown } from '../WhenShopIsKnown';

const SUBJECT = 'main data';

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
  const send = useRequest({ isOpen: useIsOpen() });
  const name = useAppSelector(getShopName);
  const hasPickup = !!useAppSelector(getShopDelivery).is_pickup_delivery;
  const address = useAppSelector(getShopAddressAutocompleteAddressFull);
  const { isFetching } = useAppSelector(getShopAddressUpdateStatus);
  const dispatch = useAppDispatch();
  const current = useMemo(() => ({ name, hasPickup, address: NO_ADDRESS }), [name, hasPickup]);
  const { values, change, isTouched, forget } = useUnfinished<MainDataValues>(SUBJECT, current);
  // The address is chosen on screens of its own, which know nothing of an earlier run of the app.
  const restore = useEffectEvent(() => {
    const { address: former } = values;
    if (former !== NO_ADDRESS && Object.keys(address).length === 0) dispatch(restoreAddress(former));
  });
  useEffect(() => {
    Keyboard.dismiss();
    restore();
  }, []);
  useChange(address, () => change({ address }));

  /** Whether all is saved: what was changed meanwhile isn't. */
  const save = async () =>
    didSucceed(await send(shopActions.updateMainData(describeMainData({ ...values, address })))) &&
    forget(values);
  const pass = useLeaveGuard(isTouched && !isFetching, {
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
      isFetching={isFetching}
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
            editable={!isFetching}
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

/** None is chosen yet. */
const NO_ADDRESS: GeocoderAddress = {};

const TOP = ['top'] as const;

const styles = StyleSheet.create({
  blocks: { gap: spaces.xl },
  block: { gap: spaces.s },
});
