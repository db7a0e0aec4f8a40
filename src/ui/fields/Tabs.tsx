import { useState, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Touchable } from '../buttons/Touchable';
import { Text, type TextProps } from '../texts/Text';
import { colors, sizes, spaces } from '../theme/theme';

interface Tab<Value> {
  value: Value;
  title: string;
  /** Stand before and after the title. */
  lead?: ReactNode;
  aside?: ReactNode;
}

interface Props<Value> {
  items: readonly Tab<Value>[];
  value: Value;
  /** Also of the tab that is open. */
  onPress: (value: Value) => void;
  disabled?: boolean;
  /** Smaller, where there are many. */
  isDense?: boolean;
  /** What is around it keeps the distance to the edges. */
  isFlush?: boolean;
  /** Begins the test ids of the tabs. */
  testID?: string;
  ref?: Ref<ScrollView>;
}

/** The parts of a page, of which one is open. */
export const Tabs = <Value extends string | number>({ ref, ...props }: Props<Value>) => (
  <ScrollView
    ref={ref}
    horizontal
    role="tablist"
    showsHorizontalScrollIndicator={false}
    style={styles.line}
    contentContainerStyle={[styles.row, !props.isFlush && styles.inset]}
  >
    {props.items.map(({ value, title, lead, aside }) => {
      const isOpen = value === props.value;
      return (
        <Touchable
          key={value}
          role="tab"
          aria-selected={isOpen}
          disabled={props.disabled}
          feedback="fade"
          onPress={() => props.onPress(value)}
          style={[styles.tab, isOpen && styles.open]}
          testID={props.testID && `${props.testID}_${value}`}
        >
          {lead}
          <Title
            kind={props.isDense ? 'd2' : 'd1'}
            bold={isOpen || props.isDense}
            color={isOpen ? colors.black : colors.quietText}
          >
            {title}
          </Title>
          {aside}
        </Touchable>
      );
    })}
  </ScrollView>
);

/** Keeps the room that it takes in bold, in which it is drawn first: a tab that opens moves no other one. */
function Title({ bold, ...rest }: TextProps) {
  const [room, setRoom] = useState<number>();
  return (
    <Text
      {...rest}
      bold={bold || !room}
      onLayout={room ? undefined : ({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      style={{ minWidth: room }}
    />
  );
}

const styles = StyleSheet.create({
  // A page with room to spare would stretch it.
  line: { flexGrow: 0, borderBottomWidth: 1, borderColor: colors.line },
  row: { flexGrow: 1, gap: spaces.l },
  inset: { paddingHorizontal: spaces.l },
  tab: {
    minHeight: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  open: { borderColor: colors.green },
});
