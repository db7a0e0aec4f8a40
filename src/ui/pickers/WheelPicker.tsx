import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import {
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { onKeys } from '../gestures/onKeys';
import { Text } from '../texts/Text';
import { colors, radii, rem, spaces } from '../theme/theme';

interface WheelItem<Value> {
  value: Value;
  label: string;
}

interface Props<Value> {
  items: readonly WheelItem<Value>[];
  value: Value | undefined;
  onChange: (value: Value, index: number) => void;
  /** Also tells what comes by while the wheel turns: a button beside it may be pressed before it rests. */
  isLive?: boolean;
  /** Stands on the wheel while the value is none of the items. */
  placeholder?: string;
  title?: string;
  /** What a screen reader calls the wheel when no title stands over it. */
  label?: string;
  /** A mark at the left edge. */
  icon?: ReactNode;
  hasError?: boolean;
  /** The choice holds, but deserves a second look. */
  hasWarning?: boolean;
  layout?: StyleProp<ViewStyle>;
  testID?: string;
}

const ROW = rem(2.2);
/** Without a move for so long, the wheel has come to rest: a browser doesn't say when. */
const SETTLED = 130;

/** A wheel of texts that is turned until the right one lies in the middle. */
export function WheelPicker<Value>(props: Props<Value>) {
  const { items, value, onChange, placeholder = '', title, icon, hasError, hasWarning, testID } = props;
  const scroll = useRef<ScrollView>(null);
  const offset = useRef<number>(undefined);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [rests, setRests] = useState(0);

  const chosen = items.findIndex((item) => item.value === value);
  // A value that the wheel doesn't have keeps a row of its own, or the first item would look chosen.
  const blanks = chosen < 0 ? 1 : 0;
  const row = Math.max(0, chosen);
  const labels = [...(blanks ? [placeholder] : []), ...items.map(({ label }) => label)];

  // A phone would jump to every new one.
  const [start] = useState({ x: 0, y: row * ROW });

  // The wheel follows its value, and goes back when its owner refuses a choice.
  useLayoutEffect(() => {
    const isFirst = offset.current === undefined;
    const y = row * ROW;
    if (!isFirst && Math.round((offset.current ?? 0) / ROW) === row) return;
    const wasMoved = rests > 0 && !blanks;
    offset.current = y;
    scroll.current?.scrollTo({ y, animated: !isFirst && wasMoved });
  }, [row, rests, blanks, items.length]);

  const choose = (index: number) => {
    const item = items[index - blanks];
    if (item && index - blanks !== chosen) onChange(item.value, index - blanks);
  };
  const rest = () => {
    choose(Math.round((offset.current ?? 0) / ROW));
    setRests((count) => count + 1);
  };
  const turn = (by: number) => () => choose(Math.min(labels.length - 1, Math.max(0, row + by)));

  return (
    <View style={props.layout}>
      {!!title && (
        <Text kind="d2" color={colors.label} style={styles.title}>
          {title}
        </Text>
      )}
      <View
        accessible
        role="slider"
        tabIndex={0}
        aria-label={title ?? props.label ?? placeholder}
        aria-valuemin={0}
        aria-valuemax={labels.length - 1}
        aria-valuenow={row}
        aria-valuetext={labels[row]}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => turn(nativeEvent.actionName === 'increment' ? 1 : -1)()}
        testID={testID}
        style={[styles.frame, hasWarning && styles.warned, hasError && styles.failed]}
        {...onKeys({ ArrowDown: turn(1), ArrowUp: turn(-1), Home: turn(-Infinity), End: turn(Infinity) })}
      >
        <View style={styles.band} />
        {icon && <View style={styles.icon}>{icon}</View>}
        <ScrollView
          ref={scroll}
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          snapToInterval={ROW}
          decelerationRate="fast"
          scrollEventThrottle={16}
          contentOffset={start}
          contentContainerStyle={styles.rows}
          style={[styles.wheel, snapping]}
          onScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.y;
            // The first turn takes the value's own row away: that waits until the wheel rests.
            if (props.isLive && !blanks) choose(Math.round(offset.current / ROW));
            clearTimeout(settling.current);
            settling.current = setTimeout(rest, SETTLED);
          }}
        >
          {labels.map((label, index) => (
            <Pressable
              key={index}
              accessible={false}
              aria-hidden
              tabIndex={-1}
              onPress={() => choose(index)}
              style={[styles.row, !!icon && styles.besideIcon, snapPoint]}
            >
              <Text
                centered
                numberOfLines={1}
                bold={index === row}
                color={index === row ? colors.black : colors.label}
              >
                {label}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

/** A browser snaps by its own rules; React Native's types don't know them. */
const isWeb = Platform.OS === 'web';
const snapping = isWeb && ({ scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' } as ViewStyle);
const snapPoint = isWeb && ({ scrollSnapAlign: 'center' } as ViewStyle);

const styles = StyleSheet.create({
  title: { marginBottom: spaces.xs },
  frame: {
    height: ROW * 3,
    borderWidth: 1,
    borderColor: colors.fieldLine,
    borderRadius: radii.field,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  warned: { borderColor: colors.orange },
  failed: { borderColor: colors.error },
  band: {
    position: 'absolute',
    top: ROW,
    left: spaces.xs,
    right: spaces.xs,
    height: ROW - 2,
    borderRadius: radii.button,
    backgroundColor: colors.chosenGround,
  },
  icon: {
    position: 'absolute',
    zIndex: 1,
    top: ROW,
    left: spaces.m,
    height: ROW,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  wheel: { flex: 1 },
  rows: { paddingVertical: ROW - 1 },
  row: { height: ROW, justifyContent: 'center', paddingHorizontal: spaces.s },
  besideIcon: { paddingHorizontal: rem(2.2) },
});
