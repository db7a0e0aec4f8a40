import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, radii, screen, spaces } from '../theme/theme';
import { TopWindow } from './TopWindow';
import { useLeftScreen } from './useLeftScreen';
import { useSettled } from './useSettled';
import { useNativeDriver } from '../gestures/useNativeDriver';

/** Lets the card leave; what comes next waits until it is gone. */
type CloseCard = (next?: () => void) => void;

interface Props {
  label?: string;
  /** A press beside the card or the back button; by default the card only leaves. */
  onDismiss?: () => void;
  /** The card has left: its owner stops drawing it. */
  onClosed: () => void;
  children: (close: CloseCard) => ReactNode;
}

const LEAVING = 160;
/** A phone knows where things lie once they rest, and a spring would tremble on for long. */
const atRest = { restDisplacementThreshold: 0.002, restSpeedThreshold: 0.02 };

/** A card that springs up from the bottom edge for one quick choice. It goes with the screen on which it was opened. */
export function BottomCard({ label, onDismiss, onClosed, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [entry] = useState(() => new Animated.Value(0));
  const isLeaving = useRef(false);

  useEffect(() => {
    Animated.spring(entry, { toValue: 1, speed: 18, bounciness: 3, useNativeDriver, ...atRest }).start();
  }, [entry]);

  const close: CloseCard = (next) => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    Animated.timing(entry, {
      toValue: 0,
      duration: LEAVING,
      easing: Easing.in(Easing.quad),
      useNativeDriver,
    }).start();
    setTimeout(() => {
      onClosed();
      next?.();
    }, LEAVING);
  };
  const isSettled = useSettled();
  const dismiss = () => close(onDismiss);
  useLeftScreen(dismiss);

  const translateY = entry.interpolate({ inputRange: [0, 1], outputRange: [screen.height * 0.6, 0] });
  const opacity = entry.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <TopWindow label={label} onBack={dismiss}>
      <View style={[styles.page, clipped]}>
        <Animated.View
          // As in a dialog: the next key must not choose unread.
          tabIndex={-1}
          accessibilityViewIsModal
          onAccessibilityEscape={dismiss}
          style={[
            styles.card,
            !isSettled && styles.deaf,
            { paddingBottom: spaces.s + bottom + BELOW, transform: [{ translateY }] },
          ]}
        >
          {/* Drawn, not called while drawing: what the card does, it does on a press. */}
          {/* eslint-disable-next-line react-hooks/refs */}
          {children(close)}
        </Animated.View>
        {/* After the card, so that a keyboard user lands on the card and not on the ground. */}
        <Animated.View style={[styles.ground, { opacity }]}>
          <Pressable
            accessible={false}
            aria-hidden
            tabIndex={-1}
            onPress={isSettled ? dismiss : undefined}
            style={StyleSheet.absoluteFill}
            testID="card_ground"
          />
        </Animated.View>
      </View>
    </TopWindow>
  );
}

/** The spring lifts the card a little too far: there is more of it below. */
const BELOW = 30;

/** A browser would scroll to what is only hidden there, as soon as the card has the focus. */
const clipped = Platform.OS === 'web' ? ({ overflow: 'clip' } as object) : undefined;

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  deaf: { pointerEvents: 'none' },
  card: {
    zIndex: 1,
    maxHeight: '80%',
    marginBottom: -BELOW,
    paddingTop: spaces.s,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.white,
    boxShadow: '0 -4px 24px rgba(20, 40, 45, 0.2)',
    outlineWidth: 0,
  },
});
