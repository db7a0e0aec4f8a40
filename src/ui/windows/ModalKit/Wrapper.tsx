import FontAwesome from '@expo/vector-icons/FontAwesome';
import type { ReactNode } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/texts/i18n';
import { Button } from '@/ui/buttons/Button';
import { PhoneColumn } from '@/ui/screens/PhoneColumn';
import { Screen } from '@/ui/screens/Screen';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

interface Props {
  uid: string;
  isVisible: boolean | ((uid: string) => boolean);
  hide: (uid: string) => void;
  renderBody?: () => ReactNode;
  btns?: readonly { text: string; color: string; onPress: (uid: string) => void }[];
  showClose?: boolean;
}

/** A notice over the whole screen that slides in from below. */
export function Wrapper({ uid, isVisible, hide, renderBody, btns = [], showClose }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <Modal
      statusBarTranslucent
      navigationBarTranslucent
      animationType="slide"
      visible={typeof isVisible === 'function' ? isVisible(uid) : isVisible}
      onRequestClose={() => hide(uid)}
    >
      <PhoneColumn>
        <Screen>
          <ScrollView contentContainerStyle={styles.page}>
            {renderBody?.()}
            <View style={styles.buttons}>
              {btns.map(({ text, color, onPress }) => (
                <Button
                  key={text}
                  kind={color === 'green' ? 'outlined' : 'quiet'}
                  size="S"
                  title={text}
                  onPress={() => onPress(uid)}
                />
              ))}
            </View>
          </ScrollView>
          {showClose && (
            <View style={[styles.corner, { top }]}>
              <Touchable
                aria-label={t('common.close')}
                feedback="fade"
                onPress={() => hide(uid)}
                style={styles.close}
                testID="btn_modal_close"
              >
                <FontAwesome name="close" size={rem(1.2)} color={colors.black} />
              </Touchable>
            </View>
          )}
        </Screen>
      </PhoneColumn>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { padding: spaces.l, gap: spaces.xl },
  buttons: { gap: spaces.m },
  corner: { position: 'absolute', right: 0 },
  close: { width: sizes.touch, height: sizes.touch, alignItems: 'center', justifyContent: 'center' },
});
