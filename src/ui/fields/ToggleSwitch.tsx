import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';

import { colors } from '../theme/theme';
import { Touchable } from '../buttons/Touchable';

interface Props {
  checked: boolean;
  /** Receives the new state. While a promise that it returns is pending, the switch shows the user's choice. */
  onPress: (isOn: boolean) => unknown;
  disabled?: boolean;
  /** Moves only once the owner has agreed, and is pale until then: whatever it switches is seen by others. */
  isPatient?: boolean;
  /** Asked before it is switched off. */
  askingModal?: { title?: string; desc?: string };
  /** The name that a screen reader speaks. */
  label?: string;
  testID?: string;
}

/** Presses that follow sooner are a trembling finger's. */
const PAUSE = 1000;
const HEIGHT = 21;

export function ToggleSwitch(props: Props) {
  const { checked, onPress, disabled, isPatient, askingModal, label, testID } = props;
  // The user's choice shows until the owner has answered; then what the owner says holds, also when it refused.
  const [choice, setChoice] = useState<boolean>();
  const [known, setKnown] = useState(checked);
  if (known !== checked) {
    setKnown(checked);
    setChoice(undefined);
  }
  const isWaiting = !!isPatient && choice !== undefined;
  const isOn = isPatient ? checked : (choice ?? checked);
  const [position] = useState(() => new Animated.Value(checked ? 1 : 0));
  const shown = useRef(isOn);
  const lastPress = useRef(-Infinity);

  useEffect(() => {
    if (shown.current === isOn) return;
    shown.current = isOn;
    Animated.spring(position, {
      toValue: isOn ? 1 : 0,
      speed: 20,
      bounciness: 4,
      useNativeDriver: false,
    }).start();
  }, [position, isOn]);

  const flip = () => {
    setChoice(!isOn);
    const answer = onPress(!isOn);
    if (!(answer instanceof Promise)) return;
    const pressedAt = lastPress.current;
    const settle = () => {
      if (lastPress.current === pressedAt) setChoice(undefined);
    };
    answer.then(settle, settle);
  };
  const press = () => {
    const now = Date.now();
    if (isWaiting || now - lastPress.current < PAUSE) return;
    lastPress.current = now;
    if (!askingModal || !isOn) {
      flip();
      return;
    }
    dialogs.alert(askingModal.title, askingModal.desc, [
      { text: t('common.yes'), onPress: flip },
      { text: t('common.no') },
    ]);
  };

  return (
    <Touchable
      role="switch"
      aria-checked={isOn}
      aria-busy={isWaiting}
      aria-label={label}
      disabled={disabled}
      feedback="fade"
      height={HEIGHT}
      onPress={press}
      style={(disabled || isWaiting) && styles.disabled}
      testID={testID}
    >
      <Animated.View style={[styles.track, { backgroundColor: position.interpolate(TRACK_COLOR) }]}>
        <Animated.View style={[styles.knob, { transform: [{ translateX: position.interpolate(SHIFT) }] }]} />
      </Animated.View>
    </Touchable>
  );
}

const TRACK_COLOR = {
  inputRange: [0, 1],
  outputRange: [colors.unlit, colors.green],
  extrapolate: 'clamp' as const,
};
const SHIFT = { inputRange: [0, 1], outputRange: [1, 20] };

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  track: { width: 39, height: HEIGHT, borderRadius: HEIGHT / 2, justifyContent: 'center' },
  knob: {
    width: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: colors.white,
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.25)',
  },
});
