import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { NavigationService } from '@/core/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { fetchRulesAndStandardsData } from '@/store/progress/progressActions';
import { getProgressRulesAndStandardsData, isProgressSceneKnown } from '@/store/progress/selectors';
import { useLoading } from '@/store/useLoading';
import { TextLink } from '@/ui/buttons/TextLink';
import { Screen } from '@/ui/screens/Screen';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { ProgressTabHeader } from '../ProgressTabHeader';

/** What the marketplace expects of a shop. */
export function ProgressRulesAndStandardsScreen() {
  const { rules, standards } = useAppSelector(getProgressRulesAndStandardsData);
  const isKnown = useAppSelector((state) => isProgressSceneKnown(state, 'rulesAndStandards'));
  const loading = useLoading(fetchRulesAndStandardsData());
  const [activeTab, changeActiveTab] = useState(0);
  return (
    <Screen edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded isFlush isKnown={isKnown} {...loading}>
          <ProgressTabHeader
            smallTitle
            title={t('progress.rules_tabs.title')}
            navItems={[
              { title: t('progress.rules_tabs.rules'), isAvailable: true },
              { title: t('progress.rules_tabs.standards'), isAvailable: true },
            ]}
            activeTab={activeTab}
            changeActiveTab={changeActiveTab}
          />
          {(activeTab === 0 ? rules : standards).map(({ title, desc, navTitle, navLink }, index) => (
            <View key={index} style={styles.rule}>
              <Text bold>{title}</Text>
              <Text color={colors.quietText}>{desc}</Text>
              {!!navTitle && !!navLink && (
                <TextLink
                  onPress={() => NavigationService.navigateByName(navLink)}
                  testID={`rule_link_${index}`}
                >
                  {navTitle}
                </TextLink>
              )}
            </View>
          ))}
        </Loaded>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: spaces.xl },
  rule: { gap: spaces.xs, marginHorizontal: spaces.l, marginTop: spaces.l },
});
