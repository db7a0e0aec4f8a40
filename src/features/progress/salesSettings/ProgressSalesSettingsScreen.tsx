import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { useAppSelector } from '@/store/hooks';
import { getSalesData } from '@/store/progress/progressActions';
import { bonusesChange, commissionChange, ovantiChange } from '@/store/progress/salesChanges';
import { getProgressSalesInfo, isProgressSceneKnown } from '@/store/progress/selectors';
import type { SalesDetails } from '@/store/progress/types';
import { useLoading } from '@/store/useLoading';
import { TextLink } from '@/ui/buttons/TextLink';
import { ToggleSwitch } from '@/ui/fields/ToggleSwitch';
import { Screen } from '@/ui/screens/Screen';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { findExampleCurrency } from './bonusExample';
import { describePercentages } from './describePercentages';
import { OvantiInfoPullUp } from './OvantiInfoPullUp';
import { OvantiPicture } from './OvantiPicture';
import { PercentSelector } from './PercentSelector';

/** What the shop pays the marketplace, and what it gives its customers. */
export function ProgressSalesSettingsScreen() {
  const isKnown = useAppSelector((state) => isProgressSceneKnown(state, 'sales'));
  const { ovanti } = useAppSelector(getProgressSalesInfo);
  const loading = useLoading(getSalesData());
  return (
    <Screen edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded isKnown={isKnown} {...loading}>
          <Text kind="h1" role="heading">
            {t('progress.salesSettings.main_title')}
          </Text>
          {ovanti && <OvantiSwitch {...ovanti} />}
          <Percentages />
        </Loaded>
      </ScrollView>
      <OvantiInfoPullUp />
    </Screen>
  );
}

/** Whether the shop takes part, as the marketplace last said: nothing moves before its answer. */
function OvantiSwitch({ isActive, isSwitchDisabled }: NonNullable<SalesDetails['ovanti']>) {
  const { show } = usePullUp();
  const { isBusy, send } = useSending(ovantiChange, {
    isOpen: useNavigation().isFocused,
    onEnd: tellEnding,
  });
  return (
    <View style={styles.ovanti}>
      <View style={styles.row}>
        <OvantiPicture width={rem(2.6)} />
        <Text bold style={styles.name}>
          Ovanti
        </Text>
        <ToggleSwitch
          isPatient
          checked={isActive}
          disabled={isSwitchDisabled || isBusy}
          onPress={send}
          label="Ovanti"
          testID="switch_ovanti"
        />
      </View>
      <Text color={colors.quietText}>{t('progress.salesSettings.main_desc')}</Text>
      <TextLink onPress={() => show(PullUp.UID.PROGRESS_SALES_SETTINGS)} testID="btn_ovanti_info">
        {t('progress.salesSettings.details_btn')}
      </TextLink>
    </View>
  );
}

function Percentages() {
  const sales = useAppSelector(getProgressSalesInfo);
  const currency = useAppSelector(findExampleCurrency);
  const { commission, bonuses } = describePercentages(sales, currency);
  return (
    <>
      {commission && <PercentSelector {...commission} change={commissionChange} testID="commission" />}
      {bonuses && <PercentSelector {...bonuses} change={bonusesChange} testID="bonuses" />}
    </>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: spaces.l,
    paddingHorizontal: spaces.l,
    paddingTop: spaces.s,
    paddingBottom: spaces.xl,
  },
  ovanti: { alignItems: 'flex-start', gap: spaces.s },
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  name: { flex: 1, fontSize: rem(1.2), lineHeight: rem(1.6) },
});
