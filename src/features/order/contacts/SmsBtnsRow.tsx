import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Button } from '@/ui/buttons/Button';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { spaces } from '@/ui/theme/theme';

interface Props {
  isSending: boolean;
  onCancel: () => void;
  onSend: () => void;
}

/** Whether the shown message goes out. */
export function SmsBtnsRow({ isSending, onCancel, onSend }: Props) {
  return (
    <View style={styles.row}>
      <Button
        kind="outlined"
        title={t('order.sms_modal.cancel_btn')}
        width="48%"
        disabled={isSending}
        onPress={onCancel}
        testID="btn_sms_cancel"
      />
      <ButtonKit.Submit
        width="48%"
        title={t('order.sms_modal.send_btn')}
        loading={isSending}
        onPress={onSend}
        testID="btn_sms_send"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: spaces.l },
});
