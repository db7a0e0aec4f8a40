import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type ReactElement,
  type RefObject,
  type Ref,
} from 'react';
import {
  FlatList,
  InteractionManager,
  Platform,
  StyleSheet,
  View,
  type FlatListProps,
  type ViewProps,
} from 'react-native';

import { RefreshControl } from '../gestures/RefreshControl';
import { rem, screen } from '../theme/theme';
import { useLasting } from '../time/useLasting';

export interface LongListProps<Item> extends Omit<
  FlatListProps<Item>,
  | 'CellRendererComponent'
  | 'data'
  | 'getItemLayout'
  | 'ItemSeparatorComponent'
  | 'ListHeaderComponent'
  | 'numColumns'
  | 'refreshControl'
> {
  ref?: Ref<FlatList<Item>>;
  data: readonly Item[];
  /** Of every row, or told for each: the list knows where each one lies without drawing it. */
  rowHeight: number | ((item: Item) => number);
  /** Between two rows. */
  gap?: number;
  /** The rows are those of a question that the user has left: they fade until its own have come. */
  isOutdated?: boolean;
  ListHeaderComponent?: ReactElement | null;
}

/** Where the sign of a refresh turns before the header has a height, and the lowest place where it is seen. */
const FIRST_SIGN = rem(16);
const LOWEST_SIGN = screen.height * 0.6;
/** A quick answer comes without a flicker. */
const PATIENCE = 250;

/** So many rows come first while it isn't known how high they are. */
const FEW = 5;

/**
 * A browser's list would draw its next rows when the page is idle, which may be never: after a quick throw to the end the
 * last rows would stay white. With a limit of time for such work it doesn't wait.
 */
const WORK_TIME = 8;
if (Platform.OS === 'web') InteractionManager.setDeadline(WORK_TIME);

const Outdated = createContext(false);
const Drawn = createContext<RefObject<(index: number) => void>>({ current: () => undefined });

/** The place of a row. */
function Cell({ style, index, ...rest }: ViewProps & { index: number }) {
  const drawn = useContext(Drawn);
  useEffect(() => drawn.current(index), [drawn, index]);
  return <View {...rest} style={[style, useContext(Outdated) && styles.outdated]} />;
}

/**
 * A browser's list notices its end only while it scrolls. Whoever has thrown it there before the last row was drawn would
 * wait for the next page in vain.
 */
function useEndOfRows<Item>(data: readonly Item[], list: RefObject<FlatList<Item> | null>) {
  const drawn = useRef<(index: number) => void>(() => undefined);
  useLayoutEffect(() => {
    drawn.current = (index) => {
      if (Platform.OS !== 'web' || index < data.length - 1) return;
      const scroller = list.current?.getScrollableNode() as unknown as EventTarget | undefined;
      scroller?.dispatchEvent(new Event('scroll'));
    };
  }, [data, list]);
  return drawn;
}

/**
 * Hundreds of rows of known heights. The rows have to be `memo` components. One row is drawn at a time, so that a finger
 * never waits for a batch of them.
 */
export function LongList<Item>(props: LongListProps<Item>) {
  const { ref, data, rowHeight, gap = 0, isOutdated = false, refreshing = false, onRefresh, ...rest } = props;
  const list = useRef<FlatList<Item>>(null);
  useImperativeHandle(ref, () => list.current!);
  const drawn = useEndOfRows(data, list);
  const { header, headerHeight, signTop } = useHeader(props.ListHeaderComponent, !!refreshing);
  const getLayout = useRowLayout(data, rowHeight, gap, headerHeight);
  const Gap = useCallback(() => <View style={{ height: gap }} />, [gap]);
  const usualHeight = typeof rowHeight === 'number' ? rowHeight : getLayout(data, 0).length;
  return (
    <Outdated value={useLasting(isOutdated, PATIENCE)}>
      <Drawn value={drawn}>
        <FlatList
          ref={list}
          initialNumToRender={usualHeight ? Math.floor(screen.height / (usualHeight + gap)) : FEW}
          maxToRenderPerBatch={1}
          updateCellsBatchingPeriod={30}
          windowSize={7}
          removeClippedSubviews={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          refreshControl={
            onRefresh ? (
              <RefreshControl refreshing={!!refreshing} onRefresh={onRefresh} progressViewOffset={signTop} />
            ) : undefined
          }
          {...rest}
          data={data}
          CellRendererComponent={Cell}
          getItemLayout={getLayout}
          ItemSeparatorComponent={gap ? Gap : undefined}
          ListHeaderComponent={header}
        />
      </Drawn>
    </Outdated>
  );
}

function useRowLayout<Item>(
  data: readonly Item[],
  rowHeight: LongListProps<Item>['rowHeight'],
  gap: number,
  headerHeight: RefObject<number>,
) {
  return useMemo(() => {
    if (typeof rowHeight === 'number') {
      return (_: unknown, index: number) => ({
        length: rowHeight,
        offset: headerHeight.current + (rowHeight + gap) * index,
        index,
      });
    }
    let end = 0;
    const rows = data.map((item) => {
      const length = rowHeight(item);
      const offset = end;
      end += length + gap;
      return { length, offset };
    });
    return (_: unknown, index: number) => {
      const { length, offset } = rows[index] ?? { length: 0, offset: end };
      return { length, offset: headerHeight.current + offset, index };
    };
  }, [data, rowHeight, gap, headerHeight]);
}

/** The sign of a refresh turns over the first row, not over what can be pressed in the header. */
function useHeader(content: ReactElement | null | undefined, isRefreshing: boolean) {
  const height = useRef(0);
  const [signTop, setSignTop] = useState(FIRST_SIGN);
  useLayoutEffect(() => {
    if (isRefreshing && height.current) setSignTop(Math.min(height.current, LOWEST_SIGN));
  }, [isRefreshing]);
  const header = useMemo(
    () =>
      content && (
        <View onLayout={({ nativeEvent }) => (height.current = nativeEvent.layout.height)}>{content}</View>
      ),
    [content],
  );
  return { header, headerHeight: height, signTop };
}

const styles = StyleSheet.create({ outdated: { opacity: 0.35 } });
