import {
  createContext,
  useCallback,
  useContext,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
  type ViewToken,
} from 'react-native';

import { RefreshControl } from '../gestures/RefreshControl';
import { screen } from '../theme/theme';
import { useLasting } from '../time/useLasting';
import { FADED, FEW, PATIENCE, placeRows, placeSign, SHOWN, type RowHeight } from './longListRules';

export interface LongListHandle {
  toStart: () => void;
  toEnd: () => void;
}

export interface LongListProps<Item> {
  ref?: Ref<LongListHandle>;
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (row: { item: Item; index: number }) => ReactElement;
  rowHeight: RowHeight<Item>;
  /** Between two rows. */
  gap?: number;
  /** So many rows come first, the others follow. */
  initialNumToRender?: number;
  /** The rows are those of a question that the user has left: they fade until its own have come. */
  isOutdated?: boolean;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** Tells how far the list has been moved. */
  onScroll?: (top: number) => void;
  /**
   * The last row is nearer than this part of the list's height; without rows there is no end. Absent while rows are on
   * their way: whoever waits there is told of when they have come.
   */
  onEndReached?: () => void;
  onEndReachedThreshold?: number;
  /** Tells which items are on the screen, each one for the greater part. Has to last. */
  onShown?: (items: Item[]) => void;
  ListHeaderComponent?: ReactElement | null;
  ListEmptyComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const Outdated = createContext(false);

/** The place of a row. */
const Cell = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[style, useContext(Outdated) && styles.outdated]} />
);

/**
 * Hundreds of rows of known heights. The rows have to be `memo` components. One row is drawn at a time, so that a finger
 * never waits for a batch of them.
 */
export function LongList<Item>({
  ref,
  data,
  rowHeight,
  gap = 0,
  isOutdated = false,
  refreshing = false,
  onRefresh,
  onScroll,
  onEndReached,
  onShown,
  ListHeaderComponent: content,
  ...rest
}: LongListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  useImperativeHandle(ref, () => ({
    toStart: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
    toEnd: () => list.current?.scrollToEnd(),
  }));
  const headerHeight = useRef(0);
  const [signTop, setSignTop] = useState(() => placeSign(0));
  useLayoutEffect(() => {
    if (refreshing) setSignTop(placeSign(headerHeight.current));
  }, [refreshing]);
  const header = useMemo(
    () =>
      content && (
        <View onLayout={({ nativeEvent }) => (headerHeight.current = nativeEvent.layout.height)}>
          {content}
        </View>
      ),
    [content],
  );
  const tops = useMemo(() => placeRows(data, rowHeight, gap), [data, rowHeight, gap]);
  const getLayout = useCallback(
    (_: unknown, index: number) => {
      const top = tops[index] ?? tops[tops.length - 1];
      const next = tops[index + 1] ?? top + gap;
      return { length: next - gap - top, offset: headerHeight.current + top, index };
    },
    [tops, gap],
  );
  const Gap = useCallback(() => <View style={{ height: gap }} />, [gap]);
  const tellShown = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<Item>[] }) =>
      onShown?.(viewableItems.map(({ item }) => item)),
    [onShown],
  );
  const usualHeight = typeof rowHeight === 'number' ? rowHeight + gap : tops[1];
  return (
    <Outdated value={useLasting(isOutdated, PATIENCE)}>
      <FlatList
        ref={list}
        initialNumToRender={usualHeight ? Math.floor(screen.height / usualHeight) : FEW}
        maxToRenderPerBatch={1}
        updateCellsBatchingPeriod={30}
        windowSize={7}
        removeClippedSubviews={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        refreshControl={
          onRefresh ? (
            <RefreshControl refreshing={refreshing} onRefresh={onRefresh} progressViewOffset={signTop} />
          ) : undefined
        }
        {...rest}
        data={data}
        CellRendererComponent={Cell}
        getItemLayout={getLayout}
        ItemSeparatorComponent={gap ? Gap : undefined}
        ListHeaderComponent={header}
        onEndReached={data.length > 0 ? onEndReached : undefined}
        onScroll={onScroll && (({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y))}
        scrollEventThrottle={onScroll && 100}
        onViewableItemsChanged={onShown && tellShown}
        viewabilityConfig={VIEWABILITY}
      />
    </Outdated>
  );
}

const VIEWABILITY = { itemVisiblePercentThreshold: SHOWN };

const styles = StyleSheet.create({ outdated: { opacity: FADED } });
