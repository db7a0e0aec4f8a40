import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { tellEnding } from '@/store/changes/changeActions';
import type { Change } from '@/store/changes/defineChange';
import { useSending } from '@/store/changes/useSending';
import { useAppSelector } from '@/store/hooks';
import { getSalesData } from '@/store/progress/progressActions';
import { bonusesChange, commissionChange, ovantiChange } from '@/store/progress/salesChanges';
import { getProgressSalesInfo, isProgressSceneKnown } from '@/store/progress/selectors';
import { isBYCountry, isRussiaCountry } from '@/store/shop/countrySelectors';
import { useLoading } from '@/store/useLoading';
import { TextLink } from '@/ui/buttons/TextLink';
import { ToggleSwitch } from '@/ui/fields/ToggleSwitch';
import { Screen } from '@/ui/screens/Screen';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { bonusExample } from './bonusExample';
import { OvantiInfoPullUp } from './OvantiInfoPullUp';
import { OvantiPicture } from './OvantiPicture';
import { PercentSelector } from './PercentSelector';

/** What the shop pays the marketplace, and what it gives its customers. */
export function ProgressSalesSettingsScreen() {
  const isKnown = useAppSelector((state) => isProgressSceneKnown(state, 'sales'));
  const loading = useLoading(getSalesData());
  return (
    <Screen edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded isKnown={isKnown} {...loading}>
          <Text kind="h1" role="heading">
            {t('progress.salesSettings.main_title')}
          </Text>
          <OvantiSwitch />
          <Percentages />
        </Loaded>
      </ScrollView>
      <OvantiInfoPullUp />
    </Screen>
  );
}

/** Sends what was agreed to, and resolves with whether the marketplace has taken it. */
function useSaving<Sent, Mark, Found, Note, Result>(change: Change<Sent, Mark, Found, Note, Result>) {
  const { send } = useSending(change);
  return async (value: Sent) => {
    const ending = await send(value);
    if (ending) tellEnding(ending);
    return ending?.status === 'done';
  };
}

/** Whether the shop takes part, as the marketplace last said: nothing moves before its answer. */
function OvantiSwitch() {
  const { show } = usePullUp();
  const save = useSaving(ovantiChange);
  const { ovanti } = useAppSelector(getProgressSalesInfo);
  return (
    <View style={styles.ovanti}>
      <View style={styles.row}>
        <OvantiPicture width={rem(2.6)} />
        <Text bold style={styles.name}>
          Ovanti
        </Text>
        <ToggleSwitch
          isPatient
          checked={ovanti.isActive}
          disabled={ovanti.isSwitchDisabled}
          onPress={save}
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
  const saveCommission = useSaving(commissionChange);
  const saveBonuses = useSaving(bonusesChange);
  const { ovanti, commission, bonuses } = useAppSelector(getProgressSalesInfo);
  const isRussian = useAppSelector(isRussiaCountry);
  const isBelarusian = useAppSelector(isBYCountry);
  return (
    <>
      <PercentSelector
        {...commission}
        title={t('progress.salesSettings.commission_title')}
        subtitle={t('progress.salesSettings.commission_desc')}
        secondaryText={ovanti.isActive ? t('progress.salesSettings.commission_secondary') : undefined}
        hideSelectors={!ovanti.isActive}
        isEditDisabled={ovanti.isSwitchDisabled}
        onSubmit={saveCommission}
        testID="commission"
      />
      <PercentSelector
        {...bonuses}
        title={t('progress.salesSettings.bonuses_title')}
        {...(isRussian || isBelarusian
          ? {
              subtitle: t('progress.salessettings.bonuses_desc_1_part_1'),
              subtitleExtra: t('progress.salessettings.bonuses_desc_1_part_2'),
              secondaryText: t('progress.salessettings.bonuses_desc_2'),
              exampleString: bonusExample(isRussian ? 'RUB' : 'BYN'),
            }
          : {
              subtitle: t('progress.salesSettings.bonuses_desc'),
              secondaryText: t('progress.salesSettings.bonuses_secondary'),
            })}
        isEditDisabled={ovanti.isSwitchDisabled}
        onSubmit={saveBonuses}
        testID="bonuses"
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: spaces.l, paddingHorizontal: spaces.l, paddingBottom: spaces.xl },
  ovanti: { alignItems: 'flex-start', gap: spaces.s },
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  name: { flex: 1, fontSize: rem(1.2), lineHeight: rem(1.6) },
});
