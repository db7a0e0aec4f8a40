import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { getProgressSuperstoreInfo } from '@/store/progress/selectors';
import { Text } from '@/ui/texts/Text';
import { colors, rem } from '@/ui/theme/theme';
import { PullUp } from '@/ui/windows/PullUp';

/** What costs a shop the status. */
export function VantorelPenaltiesPullUp() {
  const { texts } = useAppSelector(getProgressSuperstoreInfo);
  return (
    <PullUp.Component
      fillAll
      isFilled
      uid={PullUp.UID.PROGRESS_VANTOREL_PENALTIES}
      submitTitle={t('common.got_it')}
      submitTestID="btn_vantorel_got_it"
      onSubmit={(hide) => void hide()}
    >
      <PullUp.Page title={t('progress.main_nav_superstore')}>
        <Text color={colors.quietText}>{texts.main.title}</Text>
        <Text bold>{texts.penalty.title}</Text>
        {texts.penalty.items.map((item, index) => (
          <View key={index} style={styles.row}>
            <Text style={styles.bullet}>•</Text>
            <Text style={styles.text}>{item}</Text>
          </View>
        ))}
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bullet: { width: rem(1) },
  text: { flex: 1 },
});
