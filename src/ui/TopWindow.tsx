import { useEffect, useRef, type ReactNode } from 'react';
import { Modal, Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { onBackButton } from '@/platform/backButton';

import { PhoneColumn } from './PhoneColumn';

interface Props {
  /** The name that a screen reader speaks. */
  label?: string;
  /** The back button, or the key that leaves. */
  onBack: () => void;
  children: ReactNode;
}

/**
 * A window over everything that is open, sheets too. iOS presents no modal while another one is up, but it has a layer
 * above all of them.
 */
export function TopWindow({ label, onBack, children }: Props) {
  const leave = useRef(onBack);
  useEffect(() => {
    leave.current = onBack;
  });
  // A phone tells its back button to the modal; a browser only tells its own listeners.
  useEffect(
    () =>
      onBackButton(() => {
        leave.current();
        return true;
      }),
    [],
  );
  if (Platform.OS === 'ios') return <FullWindowOverlay>{children}</FullWindowOverlay>;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      aria-label={label}
      onRequestClose={onBack}
    >
      <PhoneColumn>{children}</PhoneColumn>
    </Modal>
  );
}
