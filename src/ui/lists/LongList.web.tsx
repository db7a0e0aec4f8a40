import {
  memo,
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
  type ReactElement,
} from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { RefreshControl } from '../gestures/RefreshControl';
import { useLasting } from '../time/useLasting';
import type { LongListProps } from './LongList';
import { FADED, FEW, PATIENCE, placeRows, placeSign, SHOWN } from './longListRules';
import { useSight } from './useSight';

/** Rows from one index up to another. */
interface Range {
  from: number;
  to: number;
}

/** What is seen of the list. */
interface Sight {
  top: number;
  height: number;
}

const holds = (outer: Range, inner: Range) => outer.from <= inner.from && outer.to >= inner.to;

/** The rows of which something lies in sight, or so near to it. */
function findRows(tops: number[], { top, height }: Sight, margin = 0): Range {
  const count = tops.length - 1;
  const countUntil = (limit: number) => {
    const index = tops.findIndex((start) => start >= limit);
    return index < 0 ? count : Math.min(index, count);
  };
  return { from: Math.max(0, countUntil(top - margin + 1) - 1), to: countUntil(top + height + margin) };
}

/** So many pages are drawn above and below the one in sight, for a quick throw. */
const MARGIN = 2;

/** Draws what is in sight at once, and some pages on either side as soon as the browser finds the time. */
function useDrawnRows(tops: number[], first: number) {
  const [drawn, setDrawn] = useState<Range>({ from: 0, to: first });
  /** The latest range that was asked for: the browser may not have found the time for it yet. */
  const wanted = useRef(drawn);
  const draw = (range: Range) => {
    wanted.current = range;
    setDrawn(range);
  };
  const drawAround = (sight: Sight) => {
    const seen = findRows(tops, sight);
    const near = findRows(tops, sight, MARGIN * sight.height);
    if (!holds(drawn, seen)) draw(seen);
    const { from, to } = wanted.current;
    if (from !== near.from || to !== near.to) startTransition(() => draw(near));
  };
  return { drawn, drawAround };
}

/** Tells which items are shown, whenever they are others. */
function useShownItems<Item>({ data, gap = 0, onShown }: LongListProps<Item>, tops: number[]) {
  const told = useRef<Item[]>(undefined);
  return (sight: Sight) => {
    const { from, to } = findRows(tops, sight);
    const shown = data.slice(from, to).filter((_, place) => {
      const start = tops[from + place];
      const end = tops[from + place + 1] - gap;
      const part = Math.min(sight.top + sight.height, end) - Math.max(sight.top, start);
      return part * 100 >= (end - start) * SHOWN;
    });
    const before = told.current;
    if (before?.length === shown.length && shown.every((item, place) => item === before[place])) return;
    told.current = shown;
    onShown?.(shown);
  };
}

/** Tells of the end once for these rows, and again when somebody comes back to it. */
function useEnd<Item>({ data, onEndReached, onEndReachedThreshold = 0.5 }: LongListProps<Item>) {
  const told = useRef<readonly Item[]>(undefined);
  return ({ scrollTop, scrollHeight, clientHeight }: HTMLElement) => {
    const isNear = scrollHeight - scrollTop - clientHeight < onEndReachedThreshold * clientHeight;
    if (!isNear) told.current = undefined;
    if (!isNear || !onEndReached || data.length === 0 || told.current === data) return;
    told.current = data;
    onEndReached();
  };
}

/**
 * How far the rows in sight have moved. One of them may have gone elsewhere for reasons of its own, so the smallest way
 * counts.
 */
function findShift<Item>(
  { data, keyExtractor }: LongListProps<Item>,
  tops: number[],
  before: { data: readonly Item[]; tops: number[] },
  { from, to }: Range,
) {
  const places = new Map(data.map((item, index) => [keyExtractor(item, index), tops[index]]));
  const shifts = before.data.slice(from, to).flatMap((item, place) => {
    const top = places.get(keyExtractor(item, from + place));
    return top === undefined ? [] : [top - before.tops[from + place]];
  });
  return shifts.sort((a, b) => Math.abs(a) - Math.abs(b))[0] ?? 0;
}

interface RowProps<Item> {
  item: Item;
  index: number;
  top: number;
  draw: (row: { item: Item; index: number }) => ReactElement;
}

const Row = memo(function Row<Item>({ item, index, top, draw }: RowProps<Item>) {
  return <View style={[styles.row, { top }]}>{draw({ item, index })}</View>;
}) as <Item>(props: RowProps<Item>) => ReactElement;

/** Hundreds of rows of known heights, each one in its place, whether its neighbours are drawn or not. */
export function LongList<Item>(props: LongListProps<Item>) {
  const { ref, data, keyExtractor, renderItem, rowHeight, gap = 0, refreshing = false, onRefresh } = props;
  const { onScroll } = props;
  const tops = useMemo(() => placeRows(data, rowHeight, gap), [data, rowHeight, gap]);
  const { drawn, drawAround } = useDrawnRows(tops, props.initialNumToRender ?? FEW);
  const tellShown = useShownItems(props, tops);
  const tellEnd = useEnd(props);

  const scroller = useRef<HTMLElement>(null);
  const rows = useRef<HTMLElement>(null);
  const [header, setHeader] = useState(0);
  /** Where the reader is, also while another screen covers the list. */
  const place = useRef<Sight>({ top: 0, height: 0 });
  const known = useRef({ data, tops });
  const isHeld = useRef(false);
  const lookAround = useSight(scroller, tops, {
    keepPlace() {
      const before = known.current;
      known.current = { data, tops };
      const { top, height } = place.current;
      const below = top - header;
      // Who sees the start of the list sees what is new.
      if (before.tops !== tops && below > 0) {
        const seen = findRows(before.tops, { top: below, height });
        place.current.top += findShift(props, tops, before, seen);
      }
      const box = scroller.current!;
      if (box.scrollTop !== place.current.top) box.scrollTop = place.current.top;
    },
    look() {
      const { scrollTop: top, clientHeight: height } = scroller.current!;
      const { offsetTop } = rows.current!;
      setHeader(offsetTop);
      place.current = { top, height };
      const sight = { top: top - offsetTop, height };
      drawAround(sight);
      tellShown(sight);
      tellEnd(scroller.current!);
    },
  });

  const canGoOn = !!props.onEndReached;
  const lookAgain = useEffectEvent(lookAround);
  useEffect(() => {
    if (canGoOn) lookAgain();
  }, [canGoOn]);

  useImperativeHandle(ref, () => ({
    toStart: () => scroller.current!.scrollTo({ top: 0 }),
    toEnd: () => scroller.current!.scrollTo({ top: scroller.current!.scrollHeight, behavior: 'smooth' }),
  }));

  const isFaded = useLasting(props.isOutdated ?? false, PATIENCE);
  const list = (
    <View
      ref={scroller as never}
      onTouchStart={() => (isHeld.current = true)}
      onTouchEnd={() => (isHeld.current = false)}
      onTouchCancel={() => (isHeld.current = false)}
      {...{
        onScroll: () => {
          // Whoever drags the list has done typing; when it moves by itself, the focus stays.
          if (isHeld.current) Keyboard.dismiss();
          lookAround();
          onScroll?.(scroller.current!.scrollTop);
        },
      }}
      style={styles.list}
      testID={props.testID}
    >
      <View style={props.contentContainerStyle}>
        {props.ListHeaderComponent}
        <View
          ref={rows as never}
          style={[{ height: Math.max(0, tops[data.length] - gap) }, isFaded && styles.faded]}
        >
          {data.slice(drawn.from, drawn.to).map((item, place) => {
            const index = drawn.from + place;
            const key = keyExtractor(item, index);
            return <Row key={key} item={item} index={index} top={tops[index]} draw={renderItem} />;
          })}
        </View>
        {data.length === 0 && props.ListEmptyComponent}
        {props.ListFooterComponent}
      </View>
    </View>
  );
  if (!onRefresh) return list;
  return (
    <RefreshControl refreshing={refreshing} onRefresh={onRefresh} progressViewOffset={placeSign(header)}>
      {list}
    </RefreshControl>
  );
}

const styles = StyleSheet.create({
  list: {
    flex: 1,
    overflowX: 'hidden',
    overflowY: 'auto',
    overflowAnchor: 'none',
    transform: 'translateZ(0)',
  } as object,
  row: { position: 'absolute', left: 0, right: 0 },
  faded: { opacity: FADED },
});
