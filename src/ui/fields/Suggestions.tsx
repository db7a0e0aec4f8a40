import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';

import { Touchable } from '../buttons/Touchable';
import { useReveal } from '../screens/useReveal';
import { Text } from '../texts/Text';
import { colors, radii, sizes, spaces } from '../theme/theme';

interface Props {
  items: readonly { title: string; text?: string }[];
  onPress: (index: number) => void;
  /** Begins the test ids of the rows. */
  testID?: string;
}

/** In a browser a press would first take the focus from the field, and the list with it. */
const keepingFocus =
  Platform.OS === 'web'
    ? { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }
    : {};

/** What a field may be meant to hold, in a list right below it. */
export const Suggestions = (props: Props) => (props.items.length ? <List {...props} /> : null);

function List({ items, onPress, testID = 'suggestion' }: Props) {
  const list = useRef<View>(null);
  const reveal = useReveal();
  const appear = useEffectEvent(() => reveal(list.current, 'nearest'));
  useEffect(() => appear(), []);
  return (
    <View {...keepingFocus} ref={list} style={styles.list}>
      {items.map(({ title, text }, index) => (
        <Touchable
          // The list is short and has no other names.
          key={index}
          feedback="fade"
          onPress={() => {
            onPress(index);
            Keyboard.dismiss();
          }}
          style={[styles.row, index > 0 && styles.divided]}
          testID={`${testID}_${index}`}
        >
          <Text bold={!!text} numberOfLines={2}>
            {title}
          </Text>
          {!!text && (
            <Text kind="d2" color={colors.quietText}>
              {text}
            </Text>
          )}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    marginTop: spaces.xs,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.field,
    backgroundColor: colors.white,
    boxShadow: '0 4px 14px rgba(20, 60, 60, 0.12)',
  },
  row: {
    minHeight: sizes.touch,
    justifyContent: 'center',
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
  },
  divided: { borderTopWidth: 1, borderColor: colors.line },
});
