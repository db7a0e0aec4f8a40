import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/i18n';

import { RadioMark } from './CheckMark';
import { Text } from '../texts/Text';
import { colors, rem, sizes, spaces } from '../theme/theme';
import { Touchable } from '../buttons/Touchable';

interface RadioItem<Value> {
  value: Value;
  title: string;
  desc?: string;
  disabled?: boolean;
}

interface Props<Value> {
  items: readonly RadioItem<Value>[];
  /** The selected value; a number and its text are the same. */
  value: number | string | undefined;
  onPress: (value: Value) => void;
  /** Draws a pencil at the end of each row. */
  onEdit?: (value: Value) => void;
  itemTestID?: string;
  layout?: StyleProp<ViewStyle>;
  layoutItem?: StyleProp<ViewStyle>;
  descLayout?: StyleProp<TextStyle>;
}

/** Choices of which one holds. */
export function RadioList<Value extends number | string>(props: Props<Value>) {
  const { items, value: selected, onPress, onEdit, itemTestID, layout, layoutItem, descLayout } = props;
  return (
    <View role="radiogroup" style={layout}>
      {items.map(({ value, title, desc, disabled }) => {
        const isSelected = selected !== undefined && String(value) === String(selected);
        return (
          <View key={value} style={styles.row}>
            <Touchable
              role="radio"
              aria-checked={isSelected}
              aria-label={desc ? `${title}. ${desc}` : title}
              disabled={disabled}
              feedback="fade"
              onPress={() => onPress(value)}
              style={[styles.choice, !!desc && styles.explained, disabled && styles.disabled, layoutItem]}
              testID={itemTestID && `${itemTestID}_${value}`}
            >
              <RadioMark checked={isSelected} />
              <View style={styles.texts}>
                <Text>{title}</Text>
                {!!desc && (
                  <Text kind="d2" color={colors.mildGray} style={descLayout}>
                    {desc}
                  </Text>
                )}
              </View>
            </Touchable>
            {onEdit && (
              <Touchable
                aria-label={`${t('common.edit')}: ${title}`}
                feedback="fade"
                onPress={() => onEdit(value)}
                style={styles.edit}
              >
                <FontAwesome name="pencil" size={rem(1)} color={colors.mildGray} />
              </Touchable>
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  choice: {
    flex: 1,
    minHeight: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingVertical: spaces.xs,
  },
  explained: { alignItems: 'flex-start' },
  disabled: { opacity: 0.5 },
  texts: { flex: 1 },
  edit: { width: sizes.touch, height: sizes.touch, alignItems: 'flex-end', justifyContent: 'center' },
});
