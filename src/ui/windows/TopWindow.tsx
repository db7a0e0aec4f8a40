import type { ReactNode } from 'react';
import { Modal, Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { useIsScreenShown } from '@/core/navigation/useIsScreenShown';

import { PhoneColumn } from '../screens/PhoneColumn';
import { useBackButton } from '../screens/useBackButton';

interface Props {
  /** The name that a screen reader speaks. */
  label?: string;
  /** The back button, or the key that leaves. */
  onBack: () => void;
  children: ReactNode;
}

/**
 * A window over everything that is open, sheets too. iOS presents no modal while another one is up, but it has a layer
 * above all of them. It goes with the screen that it was opened on, and comes back with it.
 */
export function TopWindow({ label, onBack, children }: Props) {
  const isScreenShown = useIsScreenShown();
  useBackButton(onBack, isScreenShown);
  if (!isScreenShown) return null;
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
