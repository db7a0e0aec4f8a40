import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { fetchAll } from '@/store/financeNew/financeActions';
import { methodChoice } from '@/store/financeNew/payoutMethodChanges';
import { getFinanceAccount, getFinanceChosen } from '@/store/financeNew/selectors';
import type { PayoutMethod } from '@/store/financeNew/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getShopAddressCity } from '@/store/shop/selectors';
import type { AppThunk } from '@/store/types';
import { useLoading } from '@/store/useLoading';
import { RadioList } from '@/ui/fields/RadioList';
import { LocationPin } from '@/ui/pictures/LocationPin';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { spaces } from '@/ui/theme/theme';

import { PaymentDetailsPicture } from '../PaymentDetailsPicture';
import { RuSelfemployedNotifBell } from '../selfEmployed/RuSelfemployedNotifBell';
import { useBindingChecks } from '../selfEmployed/useBindingChecks';
import { listPayoutMethods } from './listPayoutMethods';
import { findNextEntry, routeToMethod } from './payoutRoutes';

const bell = <RuSelfemployedNotifBell />;

/** The ways to be paid that the shop has entered, and the one in use. */
export function SettingsFinanceMethodsScreen() {
  useScreenHeader({ title: t('settings.account'), right: bell });
  const { navigate, replace } = useAppNavigation();
  const dispatch = useAppDispatch();
  // The mark moves once the server has taken the choice: until then there is no other one.
  const { isBusy: isChoosing, send: choose } = useSending(methodChoice, {
    isOpen: useNavigation().isFocused,
    onEnd: tellEnding,
  });
  const rows = useAppSelector(listPayoutMethods);
  const chosen = useAppSelector(getFinanceChosen);
  const hasCity = !!useAppSelector(getShopAddressCity);
  const next = useAppSelector(findNextEntry);
  const form = useAppSelector((state) => getFinanceAccount(state).business_form) as string | undefined;
  const finance = useLoading(fetchAll());
  const isChecking = useBindingChecks();

  const edit = (method: PayoutMethod): AppThunk => {
    return (_dispatch, getState) =>
      navigate(routeToMethod(getState(), method), { mode: 'edit', business_form: form });
  };
  const add = () => {
    if (next === 'address') replace('RegistrationMainData', { isEmptyFinance: true });
    else if (next === 'first account') navigate('RegistrationFinanceType');
    else navigate('SettingsFinanceType', { mode: 'edit', ...(form && { business_form: form }) });
  };

  const isLoading = hasCity && ((finance.isLoading && rows.length === 0) || isChecking);
  return (
    <FormScreenLayout
      largeSubmit
      isFilled
      isLoading={isLoading}
      hideSubmitBtn={!next}
      btnSubmitTitle={t(next === 'address' ? 'finance.error_method_btn' : 'common.add')}
      onSubmit={add}
      submitTestID="btn_payout_method_add"
      renderContent={() => (
        <>
          {finance.hasFailed && <FailedLoad onRetry={finance.retry} layout={styles.failure} />}
          {rows.length > 0 ? (
            <View aria-busy={isChoosing} style={isChoosing && styles.busy}>
              <RadioList
                items={rows}
                value={chosen}
                onPress={(method) => void choose(method)}
                onEdit={(method) => dispatch(edit(method))}
                itemTestID="payout_method"
              />
            </View>
          ) : (
            !finance.hasFailed && <NoMethods hasCity={hasCity} />
          )}
        </>
      )}
    />
  );
}

const NoMethods = ({ hasCity }: { hasCity: boolean }) =>
  hasCity ? (
    <EmptyState
      picture={<PaymentDetailsPicture />}
      title={t('finance.choose_method_title')}
      text={t('finance.choose_method_desc')}
      layout={styles.empty}
    />
  ) : (
    <EmptyState
      picture={<LocationPin />}
      title={t('finance.error_method_title')}
      text={t('finance.error_method_desc')}
      layout={styles.empty}
    />
  );

const styles = StyleSheet.create({
  failure: { marginHorizontal: 0 },
  busy: { pointerEvents: 'none', opacity: 0.5 },
  empty: { marginTop: spaces.xxl, paddingHorizontal: 0 },
});
