import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewStyle,
} from 'react-native';

export interface PagerHandle {
  /** Moves on by a page, but not past `last`. */
  scrollOn(last: number): void;
}

interface Props {
  children: ReactNode[];
  /** Called whenever the pager comes to rest, with the page it rests on. */
  onIndexChanged: (index: number) => void;
  ref?: Ref<PagerHandle>;
}

/** Without a move for so long, the pages have settled: a browser doesn't say when. */
const SETTLED = 120;

/** Pages side by side, one at a time. */
export function Pager({ children, onIndexChanged, ref }: Props) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const scroll = useRef<ScrollView>(null);
  const offset = useRef(0);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Where a move under way will end: a quick second press goes on from there. */
  const target = useRef<number>(undefined);

  useImperativeHandle(ref, () => ({
    scrollOn(last) {
      const start = target.current ?? Math.round(offset.current / width);
      target.current = Math.min(start + 1, last);
      scroll.current?.scrollTo({ x: target.current * width, animated: true });
    },
  }));

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.x;
    clearTimeout(settling.current);
    settling.current = setTimeout(() => {
      target.current = undefined;
      onIndexChanged(Math.round(offset.current / width));
    }, SETTLED);
  };

  return (
    <View style={styles.frame} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {width > 0 && (
        <ScrollView
          ref={scroll}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
        >
          {children.map((page, index) => (
            <View key={index} style={[stopping, { width, height }]}>
              {page}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/** A browser's swipe would fly past pages. React Native's types don't know the properties. */
const stopping =
  Platform.OS === 'web' ? ({ scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle) : undefined;

const styles = StyleSheet.create({ frame: { flex: 1 } });
