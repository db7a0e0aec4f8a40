import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/buttons/Touchable';
import { ToggleSwitch } from '@/ui/fields/ToggleSwitch';
import { Text } from '@/ui/texts/Text';
import { colors, sizes, spaces } from '@/ui/theme/theme';

import { HelpButton } from '../FieldBlock';

interface Props {
  title?: string;
  /** A quiet line under the title. */
  text?: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  disabled?: boolean;
  /** The id of the sheet that tells more. */
  help?: string;
}

/** Something that holds or doesn't. The whole row switches it. */
export const SwitchField = ({ title = '', text, isOn, onChange, disabled, help }: Props) => (
  <View style={styles.row}>
    <Touchable
      // For a screen reader and the tab key the switch is enough.
      accessible={false}
      tabIndex={-1}
      role="none"
      disabled={disabled}
      feedback="fade"
      onPress={() => onChange(!isOn)}
      style={styles.texts}
    >
      <Text bold={!!text}>{title}</Text>
      {!!text && (
        <Text kind="d2" color={colors.quietText}>
          {text}
        </Text>
      )}
    </Touchable>
    {help && (
      <View style={styles.help}>
        <HelpButton sheet={help} title={title} />
      </View>
    )}
    <ToggleSwitch checked={isOn} disabled={disabled} label={title} onPress={onChange} />
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: sizes.touch, flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  texts: { flex: 1, minHeight: sizes.touch, justifyContent: 'center' },
  help: { marginRight: spaces.s },
});
