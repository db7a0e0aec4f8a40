import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { getUserName, getUserPhoto } from '@/store/userNew/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/pictures/Avatar';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

/** Who is signed in, and the way to their details. */
export function ProfileButton() {
  const { navigate } = useAppNavigation();
  const name = useAppSelector(getUserName);
  const photo = useAppSelector(getUserPhoto);
  return (
    <Touchable
      feedback="fade"
      onPress={() => navigate('SettingsProfile')}
      style={styles.row}
      testID="btn_menu_profile"
    >
      <Avatar name={name} photo={photo} size={rem(3.5)} />
      <View style={styles.texts}>
        <Text kind="h3" color={name ? undefined : colors.quietText} numberOfLines={1}>
          {name || t('profile.header_title_name')}
        </Text>
        <Text kind="d2" color={colors.quietText}>
          {t('profile.header_subtitle_btn')}
        </Text>
      </View>
      <FontAwesome name="angle-right" size={rem(1.3)} color={colors.disabled} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  texts: { flex: 1 },
});
