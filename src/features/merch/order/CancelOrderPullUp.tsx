import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/texts/Text';
import { rem, spaces } from '@/ui/theme/theme';
import { PullUp } from '@/ui/windows/PullUp';

interface Props {
  onBack: () => void;
  onCancel: () => void;
}

/** Asks before an order is given up. */
export function CancelOrderPullUp({ onBack, onCancel }: Props) {
  const { height } = useWindowDimensions();
  return (
    <PullUp.Component
      showStatic
      uid={PullUp.UID.MERCH_CANCEL_ORDER}
      headerIndent={height - rem(20)}
      renderBtns={() => (
        <View style={styles.buttons}>
          <Button
            kind="outlined"
            width="48%"
            title={t('profile.order_merch.order.delete_modal.back_btn')}
            onPress={onBack}
            testID="btn_merch_keep"
          />
          <Button
            kind="danger"
            width="48%"
            title={t('profile.order_merch.order.delete_modal.cancel_btn')}
            onPress={onCancel}
            testID="btn_merch_cancel_confirm"
          />
        </View>
      )}
    >
      <PullUp.Page title={t('profile.order_merch.order.delete_modal.title')}>
        <Text>{t('profile.order_merch.order.delete_modal.text')}</Text>
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between', padding: spaces.l },
});
