import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { didSucceed } from '@/core/request/envelope';
import { GeoPermissionPullUp } from '@/features/permissions/GeoPermissionPullUp';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import * as mainDataEditsActions from '@/store/mainDataEdits/mainDataEditsActions';
import {
  getShopAddressAutocompleteAddressFull,
  getShopAddressUpdateStatus,
  getShopDelivery,
  getShopName,
} from '@/store/shop/selectors';
import * as shopActions from '@/store/shop/shopActions';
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
import { canDeliverFrom } from '../address/canDeliverFrom';
import { describeMainData } from './describeMainData';
import { isFullAddress } from './isFullAddress';
import { StepHeader } from '../StepHeader';

/** The shop's name, where it delivers from, and whether customers may come by. */
export function MainDataScreen() {
  const { navigate, leaveFor, goBack } = useAppNavigation();
  const { isOngoingMode = false, isEmptyFinance = false } = useRouteParams<'RegistrationMainData'>();
  const send = useRequest({ isOpen: useIsOpen() });
  const storedName = useAppSelector(getShopName);
  const hadPickup = !!useAppSelector(getShopDelivery).is_pickup_delivery;
  const address = useAppSelector(getShopAddressAutocompleteAddressFull);
  const { isFetching } = useAppSelector(getShopAddressUpdateStatus);
  const dispatch = useAppDispatch();
  const edits = useAppSelector((state) => state.mainDataEdits);
  const [name, setName] = useState(edits.name ?? storedName);
  const [hasPickup, setPickup] = useState(edits.hasPickup ?? hadPickup);
  const [isDirty, setDirty] = useState(edits.name !== undefined || edits.hasPickup !== undefined);
  useEffect(() => {
    Keyboard.dismiss();
    dispatch(mainDataEditsActions.restoreAddress());
    // Who leaves has decided about them.
    return () => void dispatch(mainDataEditsActions.forget());
  }, [dispatch]);
  useChange(address, () => {
    if (canDeliverFrom(address)) setDirty(true);
    dispatch(mainDataEditsActions.keep({ address }));
  });

  const save = async () =>
    didSucceed(await send(shopActions.updateMainData(describeMainData({ name, hasPickup, address }))));
  const pass = useLeaveGuard(isDirty && !isFetching, {
    onSave: async () => {
      if (await save()) pass(goBack);
    },
  });
  const goOn = async () => {
    if (!(await save())) return;
    setDirty(false);
    if (isFullAddress(address)) navigate('RegistrationFinanceType', { isOngoingMode });
    else if (isEmptyFinance) pass(goBack);
    else leaveFor('OrdersList');
  };

  return (
    <Screen edges={TOP}>
      <StepHeader showBack countActive={1} />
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
              value={name}
              onChange={(text) => {
                setName(text);
                setDirty(true);
                dispatch(mainDataEditsActions.keep({ name: text }));
              }}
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
                checked={hasPickup}
                title={t('reg_self_delivery')}
                // The name's last letter is a Cyrillic one.
                text={t('reg_self_delivery_desс')}
                onPress={() => {
                  setPickup(!hasPickup);
                  setDirty(true);
                  dispatch(mainDataEditsActions.keep({ hasPickup: !hasPickup }));
                }}
                testID="check_pickup"
              />
            </View>
          </View>
        )}
      />
      <GeoPermissionPullUp />
    </Screen>
  );
}

const TOP = ['top'] as const;

const styles = StyleSheet.create({
  blocks: { gap: spaces.xl },
  block: { gap: spaces.s },
});
