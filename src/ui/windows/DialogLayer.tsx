import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { dialogs, type Dialog, type DialogButton } from '@/platform/dialogs';

import { Text } from '../texts/Text';
import { colors, radii, rem, screen, sizes, spaces } from '../theme/theme';
import { usePullUp } from './PullUp/context';
import { TopWindow } from './TopWindow';
import { useSettled } from './useSettled';
import { Touchable } from '../buttons/Touchable';
import { useNativeDriver } from '../gestures/useNativeDriver';

/** Draws the dialogs that any code asks for, one at a time, over everything else. Mounted once, at the root. */
export function DialogLayer() {
  const [dialog] = useSyncExternalStore(dialogs.subscribe, dialogs.getQueue, dialogs.getQueue);
  const layer = useRaisedLayer();
  return dialog ? <DialogWindow key={`${dialog.id}_${layer}`} dialog={dialog} /> : null;
}

/** Time for a new sheet to open its window. */
const OPENING = 60;

/** The system puts the latest window on top: a dialog that a new sheet would cover opens anew above it. */
function useRaisedLayer(): number {
  const { visible } = usePullUp();
  const count = Object.values(visible).filter(Boolean).length;
  const [known, setKnown] = useState({ count, layer: 0 });
  useEffect(() => {
    if (count === known.count) return undefined;
    const layer = known.layer + Number(count > known.count);
    const timer = setTimeout(() => setKnown({ count, layer }), OPENING);
    return () => clearTimeout(timer);
  }, [count, known]);
  return known.layer;
}

/** Closes the dialog, then does what was chosen; a second tap on a dialog that is gone does nothing. */
function finish(dialog: Dialog, next?: () => void) {
  if (!dialogs.getQueue().includes(dialog)) return;
  dialogs.close(dialog.id);
  next?.();
}

function DialogWindow({ dialog }: { dialog: Dialog }) {
  const { title, message } = dialog;
  const buttons = dialog.buttons.length ? dialog.buttons : [{ text: t('common.ok') }];
  const [entry] = useState(() => new Animated.Value(0));
  const isSettled = useSettled();
  const dismiss = () => finish(dialog, dialog.onDismiss);

  useEffect(() => {
    Animated.spring(entry, {
      toValue: 1,
      speed: 24,
      bounciness: 4,
      useNativeDriver,
    }).start();
  }, [entry]);

  const scale = entry.interpolate({ inputRange: [0, 1], outputRange: [0.92, 1] });
  return (
    <TopWindow label={title || message} onBack={dismiss}>
      <View style={styles.middle}>
        <Animated.View
          role="alert"
          accessibilityViewIsModal
          style={[styles.card, !isSettled && styles.deaf, { opacity: entry, transform: [{ scale }] }]}
        >
          {/* A browser moves the focus to the first thing that takes it: not to an answer, which the next key would give. */}
          <ScrollView bounces={false} tabIndex={-1} style={styles.texts}>
            {!!title && <Text kind="h3">{title}</Text>}
            {!!message && <Text style={!!title && styles.message}>{message}</Text>}
          </ScrollView>
          <View style={styles.buttons}>
            {buttons.map((button, index) => (
              <Touchable
                key={index}
                feedback="fade"
                onPress={() => finish(dialog, button.onPress)}
                style={styles.button}
              >
                <Text bold color={BUTTON_COLORS[button.style ?? 'default']}>
                  {button.text}
                </Text>
              </Touchable>
            ))}
          </View>
        </Animated.View>
        {/* After the card, so that a keyboard user lands on the text and not on the ground. */}
        <Pressable
          accessible={false}
          aria-hidden
          tabIndex={-1}
          onPress={isSettled ? dismiss : undefined}
          style={styles.ground}
          testID="dialog_ground"
        />
      </View>
    </TopWindow>
  );
}

const BUTTON_COLORS: Record<NonNullable<DialogButton['style']>, string> = {
  default: colors.greenText,
  cancel: colors.black,
  destructive: colors.error,
};

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spaces.xl },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  card: {
    zIndex: 1,
    width: '100%',
    maxWidth: rem(21),
    maxHeight: screen.height * 0.8,
    paddingTop: spaces.xl,
    borderRadius: radii.card,
    backgroundColor: colors.white,
    boxShadow: '0 8px 28px rgba(0, 0, 0, 0.22)',
  },
  deaf: { pointerEvents: 'none' },
  texts: { flexGrow: 0, paddingHorizontal: spaces.xl, outlineWidth: 0 },
  message: { marginTop: spaces.s },
  // Buttons that don't fit side by side go on in the next line.
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    padding: spaces.s,
    marginTop: spaces.s,
  },
  button: {
    minWidth: sizes.touch,
    minHeight: sizes.touch,
    justifyContent: 'center',
    paddingHorizontal: spaces.m,
  },
});
