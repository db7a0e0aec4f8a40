import type { ReactNode } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useIsScreenShown } from '@/core/navigation/useIsScreenShown';
import { Button } from '@/ui/buttons/Button';
import { CLOSE_STRIP, CloseButton } from '@/ui/buttons/CloseButton';
import { PhoneColumn } from '@/ui/screens/PhoneColumn';
import { Screen } from '@/ui/screens/Screen';
import { spaces } from '@/ui/theme/theme';

interface Props {
  uid: string;
  isVisible: boolean | ((uid: string) => boolean);
  hide: (uid: string) => void;
  renderBody?: () => ReactNode;
  btns?: readonly { text: string; color: string; onPress: (uid: string) => void }[];
  showClose?: boolean;
}

/** A notice over the whole screen that slides in from below. It goes with its screen, and comes back with it. */
export function Wrapper({ uid, isVisible, hide, renderBody, btns = [], showClose }: Props) {
  const { top } = useSafeAreaInsets();
  const isScreenShown = useIsScreenShown();
  const isOpen = typeof isVisible === 'function' ? isVisible(uid) : isVisible;
  return (
    <Modal
      statusBarTranslucent
      navigationBarTranslucent
      animationType="slide"
      visible={isOpen && isScreenShown}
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
              <CloseButton onPress={() => hide(uid)} testID="btn_modal_close" />
            </View>
          )}
        </Screen>
      </PhoneColumn>
    </Modal>
  );
}

const styles = StyleSheet.create({
  // Like a sheet over the whole screen: its title below the strip of the cross, its buttons at the foot.
  page: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: spaces.xl,
    padding: spaces.l,
    paddingTop: CLOSE_STRIP,
  },
  buttons: { gap: spaces.m },
  corner: { position: 'absolute', right: 0 },
});
