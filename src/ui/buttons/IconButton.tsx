import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet } from 'react-native';

import type { MaterialIconsName } from '../theme/iconNames';
import { colors, rem, sizes } from '../theme/theme';
import { Touchable } from '../buttons/Touchable';

interface Props {
  icon: MaterialIconsName;
  label: string;
  onPress: () => void;
  color?: string;
  disabled?: boolean;
  testID?: string;
}

/** A picture at the end of a line. It is as large as a finger and takes no more room than the line. */
export const IconButton = ({ icon, label, onPress, color = colors.mildGray, disabled, testID }: Props) => (
  <Touchable
    aria-label={label}
    disabled={disabled}
    feedback="fade"
    onPress={onPress}
    style={styles.button}
    testID={testID}
  >
    <MaterialIcons name={icon} size={rem(1.2)} color={disabled ? colors.disabled : color} />
  </Touchable>
);

const OVERLAP = -(sizes.touch - rem(1.4)) / 2;

const styles = StyleSheet.create({
  button: {
    width: sizes.touch,
    height: sizes.touch,
    marginVertical: OVERLAP,
    marginRight: OVERLAP,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
