import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { fetchAll } from '@/store/financeNew/financeActions';
import { getFinancePaymentTypes } from '@/store/financeNew/selectors';
import type { PaymentType } from '@/store/financeNew/types';
import { useAppSelector } from '@/store/hooks';
import {
  isArmeniaCountry,
  isEUCountry,
  isRussiaCountry,
  isUkraineCountry,
} from '@/store/shop/countrySelectors';
import { useLoading } from '@/store/useLoading';
import { Touchable } from '@/ui/buttons/Touchable';
import { SelectMark } from '@/ui/fields/SelectMark';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { RoadFrame } from '../RoadFrame';
import { useBindingChecks } from '../selfEmployed/useBindingChecks';
import { usePayoutRoad } from '../usePayoutRoad';
import { routeToType } from './payoutRoutes';

const keyOf = ({ nav, title, business_form }: PaymentType) => [nav, business_form, title].join();

/** Which of the ways that the marketplace offers the shop wants to be paid by. */
export function FinanceTypeScreen() {
  const navigation = useNavigation();
  const { navigate, leaveFor } = useAppNavigation();
  const { isRegistration, params } = usePayoutRoad();
  const types = useAppSelector(getFinancePaymentTypes);
  const isUkraine = useAppSelector(isUkraineCountry);
  const isEU = useAppSelector(isEUCountry);
  const finance = useLoading(fetchAll());
  const isChecking = useBindingChecks();
  const [selected, select] = useState('');

  const chosen = types.find((type) => keyOf(type) === selected);
  const route = useAppSelector((state) => chosen && routeToType(state, chosen, isRegistration));
  const submit = () => {
    // The forms stand beside this screen. One that doesn't is for a younger version of the app.
    const isKnown = !route || navigation.getState()?.routeNames.includes(route as never);
    if (!isKnown) dialogs.alert(t('system_info.lets_update_title'));
    else if (route) navigate(route, { ...params, business_form: chosen?.business_form });
    else if (isRegistration) leaveFor('OrdersList');
  };

  const title = isUkraine
    ? 'finance.choose_method_details_ua'
    : isEU
      ? 'finance.choose_method_details_eu'
      : 'finance.choose_method_details';
  const isLoading = (finance.isLoading && types.length === 0) || isChecking;
  return (
    <RoadFrame>
      <FormScreenLayout
        isFilled={isRegistration || !!chosen}
        btnSubmitTitle={t(!isRegistration ? 'common.next' : chosen ? 'common.continue' : 'common.skip')}
        onSubmit={submit}
        submitTestID="btn_finance_type_next"
        renderContent={() => (
          <>
            <Text kind="h1" role="heading" style={styles.title}>
              {t(title)}
            </Text>
            {isLoading ? (
              <DotsLoader layout={styles.loader} />
            ) : (
              <>
                <Lead />
                {finance.hasFailed && <FailedLoad onRetry={finance.retry} layout={styles.failure} />}
                <View role="radiogroup" aria-label={t(title)}>
                  {types.map((type) => (
                    <TypeRow
                      key={keyOf(type)}
                      type={type}
                      isSelected={type === chosen}
                      onPress={() => select(keyOf(type))}
                    />
                  ))}
                </View>
              </>
            )}
          </>
        )}
      />
    </RoadFrame>
  );
}

/** What the choice is about, which isn't the same everywhere. */
function Lead() {
  const isUkraine = useAppSelector(isUkraineCountry);
  const isEU = useAppSelector(isEUCountry);
  const isArmenia = useAppSelector(isArmeniaCountry);
  const isRussia = useAppSelector(isRussiaCountry);
  return (
    <View style={styles.lead}>
      {isEU && <Text bold>{t('finance.choose_method_title_eu')}</Text>}
      {isArmenia && <Text bold>{t('finance.choose_org_type')}</Text>}
      {!isUkraine && <Text color={colors.quietText}>{t('finance.choose_method_desc')}</Text>}
      {isRussia && <Text bold>{t('finance.choose_org_type')}</Text>}
    </View>
  );
}

interface TypeRowProps {
  type: PaymentType;
  isSelected: boolean;
  onPress: () => void;
}

const TypeRow = ({ type, isSelected, onPress }: TypeRowProps) => (
  <Touchable
    role="radio"
    aria-checked={isSelected}
    feedback="fade"
    onPress={onPress}
    style={styles.row}
    testID={`finance_type_${type.nav}_${type.business_form ?? ''}`}
  >
    <Text style={styles.name}>{type.title}</Text>
    <SelectMark isOn={isSelected} />
  </Touchable>
);

const styles = StyleSheet.create({
  title: { marginBottom: spaces.m },
  loader: { alignSelf: 'center', marginTop: spaces.xxl },
  failure: { marginHorizontal: 0 },
  lead: { gap: spaces.m, marginBottom: spaces.s },
  row: {
    minHeight: rem(3),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingVertical: spaces.s,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  name: { flex: 1 },
});
