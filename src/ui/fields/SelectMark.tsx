import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { asAsked, colors, rem } from '../theme/theme';

/** Large: it is read at arm's length, with a bunch of flowers in the other hand. */
export const SelectMark = ({ isOn }: { isOn: boolean }) => (
  <View aria-hidden style={styles.mark}>
    {isOn ? (
      <FontAwesome name="check-circle" size={SIZE * asAsked} color={colors.green} />
    ) : (
      <View style={styles.empty} />
    )}
  </View>
);

const SIZE = rem(2.05);
const EMPTY = rem(1.6667);

const styles = StyleSheet.create({
  mark: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  empty: {
    width: EMPTY,
    height: EMPTY,
    borderRadius: EMPTY / 2,
    borderWidth: 1,
    borderColor: colors.markLine,
    backgroundColor: colors.ground,
  },
});
