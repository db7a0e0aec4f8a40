import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { getStaffItem } from '@/store/staff/selectors';
import { Avatar } from '@/ui/pictures/Avatar';
import { Text } from '@/ui/texts/Text';
import { staffGradient } from '@/ui/theme/avatarGradients';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

interface Props {
  id: number;
  /** Another person can take over. */
  onPress?: () => void;
  testID?: string;
}

/** Somebody who works on the order. */
export function StaffAvatar({ id, onPress, testID }: Props) {
  const name = useAppSelector((state) => getStaffItem(state, id)?.name) ?? '';
  return (
    <Touchable
      aria-label={onPress ? `${t('common.edit')}: ${name}` : name}
      role={onPress ? 'button' : 'none'}
      disabled={!onPress}
      feedback="fade"
      onPress={onPress}
      style={styles.row}
      testID={testID}
    >
      <View>
        <Avatar name={name} gradient={staffGradient} />
        {onPress && (
          <View style={styles.edit}>
            <FontAwesome name="pencil" size={rem(0.6)} color={colors.greenText} />
          </View>
        )}
      </View>
      <Text bold numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </Touchable>
  );
}

const EDIT = rem(1.1);

const styles = StyleSheet.create({
  row: { minHeight: sizes.touch, flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  edit: {
    position: 'absolute',
    right: -EDIT / 4,
    bottom: -EDIT / 4,
    width: EDIT,
    height: EDIT,
    borderRadius: EDIT / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(20, 60, 60, 0.3)',
  },
  name: { flex: 1 },
});
