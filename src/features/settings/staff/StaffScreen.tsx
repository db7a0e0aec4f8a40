import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { showPhone } from '@/core/texts/readPhone';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { getRolesList } from '@/store/role/selectors';
import type { StaffMember } from '@/store/staff/reducer';
import { getShopStaff } from '@/store/staff/selectors';
import * as staffActions from '@/store/staff/staffActions';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/pictures/Avatar';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { BottomBar } from '@/ui/sections/BottomBar';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

/** Who works for the shop. */
export function StaffScreen() {
  const { navigate } = useAppNavigation();
  useScreenHeader({ title: t('settings.staff') });
  const { isLoading, hasFailed, retry } = useLoading(staffActions.fetch(), { when: useIsFocused() });
  const members = useAppSelector(getShopStaff);
  return (
    <Screen>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {hasFailed && <FailedLoad onRetry={retry} layout={styles.failed} />}
        {members.map((member) => (
          <MemberRow
            key={member.id}
            member={member}
            onPress={() => navigate('SettingsStaffForm', { id: member.id })}
          />
        ))}
        {!members.length && isLoading && <DotsLoader layout={styles.loader} />}
        {!members.length && !isLoading && !hasFailed && <EmptyState title={t('staff.empty_staff_title')} />}
      </ScrollView>
      <BottomBar style={styles.foot}>
        <Button title={t('staff.new')} onPress={() => navigate('SettingsStaffForm')} testID="btn_staff_add" />
      </BottomBar>
    </Screen>
  );
}

function MemberRow({ member, onPress }: { member: StaffMember; onPress: () => void }) {
  const { name, phone, photo, role } = member;
  const roleTitle = useAppSelector(getRolesList).find(({ value }) => value === role)?.title;
  // Somebody without a name is stored under the phone.
  const hasName = name !== phone;
  return (
    <Touchable feedback="fade" onPress={onPress} style={styles.row} testID={`staff_${member.id}`}>
      <Avatar name={hasName ? name : ''} photo={photo} />
      <View style={styles.texts}>
        <Text numberOfLines={2}>{hasName ? name : showPhone(phone)}</Text>
        <Text kind="d2" color={colors.quietText} numberOfLines={1}>
          {[roleTitle, hasName && showPhone(phone)].filter(Boolean).join(' · ')}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: spaces.l },
  failed: { marginHorizontal: 0 },
  loader: { alignSelf: 'center', marginVertical: spaces.xl },
  row: {
    minHeight: rem(3.6),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingVertical: spaces.xs,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  texts: { flex: 1 },
  foot: { flexDirection: 'column' },
});
