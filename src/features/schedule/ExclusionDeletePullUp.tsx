import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

interface Props {
  desc: string;
  onSubmit: () => void;
}

/** Asks before an exception of the opening hours goes. */
export function ExclusionDeletePullUp({ desc, onSubmit }: Props) {
  const { hideAll } = usePullUp();
  const { height } = useWindowDimensions();
  return (
    <PullUp.Component
      uid={PullUp.UID.EXCLUSION_DELETE}
      headerIndent={Math.min(height * 0.6, height - LOWEST)}
      renderBtns={() => (
        <View style={styles.buttons}>
          <Button
            kind="outlined"
            title={t('settings.timetable.exceptions_tab.delete_modal.back_btn')}
            onPress={() => void hideAll()}
            width="48%"
            testID="btn_exclusion_keep"
          />
          <Button
            kind="danger"
            title={t('settings.timetable.exceptions_tab.delete_modal.delete_btn')}
            onPress={() => void hideAll().then(onSubmit)}
            width="48%"
            testID="btn_exclusion_delete"
          />
        </View>
      )}
    >
      <PullUp.Page title={t('settings.timetable.exceptions_tab.delete_modal.title')}>
        <Text>{desc}</Text>
      </PullUp.Page>
    </PullUp.Component>
  );
}

/** What the sheet needs on a small phone. */
const LOWEST = 300;

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between', padding: spaces.l },
});
