import FontAwesome from '@expo/vector-icons/FontAwesome';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '../buttons/Touchable';
import { Text } from '../texts/Text';
import type { FontAwesomeName } from '../theme/iconNames';
import { colors, rem, spaces } from '../theme/theme';

interface Props {
  title: string;
  /** The name of an icon, or a drawing of one's own. */
  icon?: FontAwesomeName | ReactNode;
  /** A line under the title. */
  text?: string;
  /** What holds now. */
  value?: string;
  /** Whether the thing that the row is about works. */
  state?: { text: string; isOn: boolean };
  onPress?: () => void;
  disabled?: boolean;
  /** Something that is pressed or switched by itself, in place of the arrow. */
  aside?: ReactNode;
  /** The last row of a group has no line below it. */
  isLast?: boolean;
  color?: string;
  layout?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A row of a menu: it leads somewhere, or shows what is set there. */
export function MenuRow(props: Props) {
  const { title, icon, text, value, state, onPress, disabled, aside, isLast, color } = props;
  const { layout, testID } = props;
  const ink = disabled ? colors.disabledText : color;
  const body = (
    <>
      {icon != null && (
        <View aria-hidden style={styles.icon}>
          {typeof icon === 'string' ? (
            <FontAwesome name={icon as FontAwesomeName} size={rem(1.15)} color={ink ?? colors.greenText} />
          ) : (
            icon
          )}
        </View>
      )}
      <View style={styles.texts}>
        <Text color={ink}>{title}</Text>
        {!!text && (
          <Text kind="d2" color={colors.quietText}>
            {text}
          </Text>
        )}
      </View>
      {!!value && (
        <Text kind="d2" color={colors.quietText} numberOfLines={2} style={styles.value}>
          {value}
        </Text>
      )}
      {state && (
        <Text
          kind="d3"
          color={state.isOn ? colors.greenText : colors.quietText}
          style={[styles.state, { borderColor: state.isOn ? colors.green : colors.fieldLine }]}
        >
          {state.text}
        </Text>
      )}
      {onPress && !aside && (
        <View aria-hidden>
          <FontAwesome name="angle-right" size={rem(1.3)} color={colors.disabled} />
        </View>
      )}
    </>
  );
  return (
    <View style={[styles.row, !isLast && styles.line, layout]}>
      {onPress ? (
        <Touchable
          aria-label={[title, text, value, state?.text].filter(Boolean).join(', ')}
          disabled={disabled}
          feedback="fade"
          onPress={onPress}
          style={styles.body}
          testID={testID}
        >
          {body}
        </Touchable>
      ) : (
        <View style={styles.body} testID={testID}>
          {body}
        </View>
      )}
      {/* Beside the row, not in it: a button holds no other one. */}
      {aside}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: spaces.l, backgroundColor: colors.white },
  line: { borderBottomWidth: 1, borderColor: colors.line },
  body: {
    flex: 1,
    minHeight: rem(3),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingLeft: spaces.l,
    paddingVertical: spaces.s,
  },
  icon: { width: rem(1.5), alignItems: 'center' },
  texts: { flex: 1 },
  value: { maxWidth: '45%', textAlign: 'right' },
  state: { borderWidth: 1, borderRadius: rem(1), paddingHorizontal: spaces.s, paddingVertical: 2 },
});
