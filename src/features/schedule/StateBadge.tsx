import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

/** The week isn't saved yet, or holds from tomorrow. */
export const StateBadge = ({ isUnsaved = false }) => (
  <View style={[styles.badge, isUnsaved && styles.unsaved]}>
    {!isUnsaved && <MaterialIcons name="history" size={rem(1)} color={colors.greenText} />}
    <Text kind="d2" bold color={isUnsaved ? colors.brownText : colors.greenText}>
      {t(`settings.timetable.common.${isUnsaved ? 'status_unsaved' : 'status_applied_tomorrow'}`)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    paddingVertical: spaces.xs,
    paddingHorizontal: spaces.s,
    borderRadius: radii.field,
    backgroundColor: colors.chosenGround,
  },
  unsaved: { backgroundColor: colors.warningGround },
});
