import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Path } from 'react-native-svg';

import { Touchable } from '../buttons/Touchable';
import { Text } from '../texts/Text';
import { colors, rem } from '../theme/theme';
import { plotLine } from './plotLine';

export interface ChartPoint {
  value: number;
  /** Stands below the point. */
  label: string;
  /** The point in words, with its value, for a screen reader. */
  name?: string;
}

interface Props {
  points: readonly ChartPoint[];
  /** The index of the point that is marked. */
  selected?: number;
  /** Receives the index of the pressed point. */
  onPress: (index: number) => void;
  /** Writes the values beside the horizontal lines; without it they have none. */
  formatValue?: (value: number) => string;
  /** What the line shows. */
  label?: string;
  testID?: string;
}

const HEIGHT = rem(18);
const COLUMN = rem(3);
/** What a short label needs: points that find this room are all seen at once. */
const NARROWEST = rem(2.1);
const TOP = rem(1);
const FOOT = rem(2.4);

/** Never half a label at the edge: all columns fit, or a whole number of them is seen. */
const fitColumn = (room: number, count: number) =>
  room / (count * NARROWEST <= room ? Math.max(1, count) : Math.max(1, Math.floor(room / COLUMN)));

/** A line whose points are pressed: the whole height above a label belongs to its point. */
export function LineChart({ points, selected = -1, onPress, formatValue, label, testID }: Props) {
  const [room, setRoom] = useState(0);
  const column = fitColumn(room, points.length);
  const width = column * points.length;
  const { places, path, grid } = plotLine(
    points.map(({ value }) => value),
    { left: column / 2, step: column, top: TOP, height: HEIGHT - TOP - FOOT },
  );
  const marked = places[selected];
  const scroll = useRef<ScrollView>(null);
  /** The latest points are what one looks for. */
  const showLatest = () => scroll.current?.scrollToEnd({ animated: false });

  return (
    <View style={styles.chart} testID={testID}>
      {formatValue && (
        <View aria-hidden style={styles.axis}>
          {/* In the flow and unseen: the longest one makes the room. */}
          {grid.map(({ value, y }) => (
            <Text
              key={value}
              kind="d3"
              color={colors.quietText}
              style={[styles.value, { marginTop: -LINE, top: y + LINE / 2 }]}
            >
              {formatValue(value)}
            </Text>
          ))}
        </View>
      )}
      <ScrollView
        ref={scroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={showLatest}
        // Longer values beside the lines leave less room for them.
        onLayout={({ nativeEvent }) => {
          setRoom(nativeEvent.layout.width);
          showLatest();
        }}
        style={styles.scroll}
      >
        <View role="radiogroup" aria-label={label} style={[styles.columns, { width }]}>
          <Svg aria-hidden width={width} height={HEIGHT} style={styles.drawing}>
            {grid.map(({ value, y }) => (
              <Line key={value} x1={0} x2={width} y1={y} y2={y} stroke={colors.light} />
            ))}
            {marked && (
              <Line
                x1={marked.x}
                x2={marked.x}
                y1={marked.y}
                y2={HEIGHT - FOOT}
                stroke={colors.green}
                strokeDasharray="3 3"
              />
            )}
            <Path d={path} fill="none" stroke={colors.black} strokeWidth={1.5} />
            {places.map(({ x, y }, index) => (
              <Circle
                key={index}
                cx={x}
                cy={y}
                r={index === selected ? 5 : 3}
                fill={index === selected ? colors.green : colors.black}
              />
            ))}
          </Svg>
          {points.map((point, index) => (
            <Touchable
              key={index}
              role="radio"
              aria-checked={index === selected}
              aria-label={point.name ?? `${point.label}: ${point.value}`}
              feedback="fade"
              onPress={() => onPress(index)}
              style={[styles.column, { width: column }]}
              testID={testID && `${testID}_${index}`}
            >
              <Text
                kind="d3"
                centered
                numberOfLines={1}
                bold={index === selected}
                color={index === selected ? colors.greenText : colors.quietText}
              >
                {point.label}
              </Text>
            </Touchable>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const LINE = rem(1.05);

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', height: HEIGHT },
  axis: { paddingRight: rem(0.4) },
  value: { height: LINE, lineHeight: LINE, textAlign: 'right' },
  scroll: { flex: 1 },
  columns: { height: HEIGHT, flexDirection: 'row' },
  drawing: { position: 'absolute', top: 0, left: 0 },
  column: { height: HEIGHT, justifyContent: 'flex-end', paddingBottom: rem(0.6) },
});
