import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Button } from '@/ui/buttons/Button';
import { BottomBar } from '@/ui/sections/BottomBar';
import { colors } from '@/ui/theme/theme';

interface Props {
  onCancel: () => void;
  onSave: () => void;
  isSaving: boolean;
  isFilled?: boolean;
}

/** Below what is being edited: take it back, or keep it. */
export const FooterButtons = ({ onCancel, onSave, isSaving, isFilled = true }: Props) => (
  <BottomBar>
    <Button
      kind="outlined"
      title={t('settings.timetable.setup.cancel_btn')}
      disabled={isSaving}
      onPress={onCancel}
      layout={styles.half}
      testID="btn_schedule_cancel"
    />
    <Button
      title={t('common.save')}
      loading={isSaving}
      disabled={!isFilled}
      disabledColor={colors.disabledGround}
      onPress={onSave}
      layout={styles.half}
      testID="btn_schedule_save"
    />
  </BottomBar>
);

const styles = StyleSheet.create({
  half: { flexGrow: 1, flexBasis: '40%' },
});
