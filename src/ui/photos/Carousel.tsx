import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { onKeys } from '../gestures/onKeys';
import { colors, rem, sizes } from '../theme/theme';
import { Touchable } from '../buttons/Touchable';

interface Props {
  count: number;
  renderPage: (index: number) => ReactNode;
  width: number;
  height: number;
  /** The page that it starts on. */
  initialIndex?: number;
  /** The first page follows the last one. */
  loop?: boolean;
  /** The finger belongs to what a page shows. */
  isHeld?: boolean;
  /** Draws only the pages beside the visible one. */
  lazy?: boolean;
  onIndexChanged?: (index: number) => void;
  dotColor?: string;
  activeDotColor?: string;
  layout?: StyleProp<ViewStyle>;
}

/** Without a move for so long, the pages have settled: a browser doesn't say when. */
const SETTLED = 130;

/** Pages side by side with a dot for each. */
export function Carousel(props: Props) {
  const { count, renderPage, width, height, initialIndex = 0, lazy, onIndexChanged } = props;
  const { dotColor = 'rgba(0, 0, 0, 0.25)', activeDotColor = colors.white } = props;
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [scroll, setScroll] = useState<ScrollView | null>(null);
  const [index, setIndex] = useState(initialIndex);

  // In a ring the last page stands once more before the first, and the first behind the last.
  const extra = props.loop && count > 1 ? 1 : 0;
  const places = Array.from({ length: count + 2 * extra }, (_, place) => (place - extra + count) % count);

  const goTo = (place: number, animated = true) => scroll?.scrollTo({ x: place * width, animated });
  // A browser doesn't know where to start by itself.
  const start = (initialIndex + extra) * width;
  useLayoutEffect(() => {
    scroll?.scrollTo({ x: start, animated: false });
    // Only once, when there is something to scroll.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [scroll]);
  const turn = (by: number) => () => goTo(Math.min(places.length - 1, Math.max(0, index + extra + by)));

  const settle = (x: number) => {
    const place = Math.round(x / width);
    const page = places[place] ?? 0;
    if (place !== page + extra) goTo(page + extra, false);
    if (page === index) return;
    setIndex(page);
    onIndexChanged?.(page);
  };
  const isNear = (page: number) => {
    const distance = Math.abs(page - index);
    return Math.min(distance, extra ? count - distance : distance) <= 1;
  };

  return (
    <View style={[{ width, height }, props.layout]} {...onKeys({ ArrowRight: turn(1), ArrowLeft: turn(-1) })}>
      <ScrollView
        ref={setScroll}
        horizontal
        pagingEnabled
        scrollEnabled={!props.isHeld}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentOffset={{ x: start, y: 0 }}
        onScroll={({ nativeEvent }) => {
          const { x } = nativeEvent.contentOffset;
          clearTimeout(settling.current);
          settling.current = setTimeout(() => settle(x), SETTLED);
        }}
        style={Platform.OS === 'web' && wholePages}
      >
        {places.map((page, place) => (
          <View key={place} aria-hidden={page !== index || undefined} style={{ width, height }}>
            {(!lazy || isNear(page)) && renderPage(page)}
          </View>
        ))}
      </ScrollView>
      {count > 1 && (
        <View style={styles.dots}>
          {Array.from({ length: count }, (_, page) => (
            <Touchable
              key={page}
              aria-label={`${page + 1} / ${count}`}
              aria-selected={page === index}
              feedback="fade"
              height={DOT * 3}
              onPress={() => goTo(page + extra)}
              style={styles.target}
            >
              <View style={[styles.dot, { backgroundColor: page === index ? activeDotColor : dotColor }]} />
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

/** One swipe, one page. */
const wholePages = { overscrollBehaviorX: 'contain' } as ViewStyle;
const DOT = rem(0.45);

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    // Whatever cuts the pictures off leaves them their touches.
    bottom: (sizes.touch - DOT * 3) / 2,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  target: { minWidth: 24, alignItems: 'center', paddingVertical: DOT },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, boxShadow: '0 0 3px rgba(0, 0, 0, 0.35)' },
});
