import { useRef, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { colors, rem, spaces } from '../theme/theme';

interface Props {
  refreshing: boolean;
  onRefresh?: () => void;
  /** How far from the top it shows that it refreshes. */
  progressViewOffset?: number;
  /** The scroll view, put here by the list. */
  children?: ReactNode;
}

/** A browser hands over its own event, in which only the touches have a place. */
const heightOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.changedTouches[0].pageY;

/** How far a finger pulls before it means it. */
const PULL = 80;

/** The browser's own layer knows no pull to refresh. */
export function RefreshControl({ refreshing, onRefresh, progressViewOffset = spaces.m, children }: Props) {
  const start = useRef<number | undefined>(undefined);
  const frame = useRef<View>(null);

  const isAtTop = () => {
    const scroller = (frame.current as unknown as HTMLElement | null)?.firstElementChild;
    return !scroller?.scrollTop;
  };
  const begin = (event: GestureResponderEvent) => {
    start.current = isAtTop() ? heightOf(event) : undefined;
  };
  const end = (event: GestureResponderEvent) => {
    const isPulled = start.current !== undefined && heightOf(event) - start.current > PULL;
    if (isPulled && isAtTop() && !refreshing) onRefresh?.();
    start.current = undefined;
  };

  return (
    <View ref={frame} style={styles.frame} onTouchStart={begin} onTouchEnd={end}>
      {children}
      {refreshing && (
        <View style={[styles.disc, { top: progressViewOffset }]} role="progressbar">
          <ActivityIndicator color={colors.green} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    padding: spaces.s,
    borderRadius: rem(2),
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
});
