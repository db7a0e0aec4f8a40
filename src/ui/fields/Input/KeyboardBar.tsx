import { Button, InputAccessoryView, Keyboard, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { colors, spaces } from '@/ui/theme/theme';

/**
 * An iPhone's number pad has no key that puts it away, so a bar on top of the keyboard has one.
 * The system gives it to one field, which has to be there already: each has a bar of its own.
 */
export function KeyboardBar({ id }: { id: string }) {
  return (
    <InputAccessoryView nativeID={id}>
      <View style={styles.bar}>
        <Button title={t('common.done')} onPress={Keyboard.dismiss} testID="btn_keyboard" />
      </View>
    </InputAccessoryView>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', paddingHorizontal: spaces.s, backgroundColor: colors.navbar },
});
