import { Button, InputAccessoryView, Keyboard, StyleSheet, View } from 'react-native';

import { t } from '@/core/i18n';
import { colors, spaces } from '@/ui/theme';

/** An iPhone's number pad has no key that puts it away, so a bar on top of the keyboard has one. */
export function KeyboardBar() {
  return (
    <InputAccessoryView nativeID="inputaccessory">
      <View style={styles.bar}>
        <Button title={t('common.done')} onPress={Keyboard.dismiss} testID="btn_keyboard" />
      </View>
    </InputAccessoryView>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', paddingHorizontal: spaces.s, backgroundColor: colors.navbar },
});
