import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { showPhone } from '@/core/texts/readPhone';
import { useAppSelector } from '@/store/hooks';
import type { StaffMember } from '@/store/staff/reducer';
import { getNewStaffSelectorItems, getStaffFetchStatus } from '@/store/staff/selectors';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { Text } from '@/ui/texts/Text';
import { colors, hairline, rem, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { StaffPortrait, type StaffKind } from './StaffPortrait';

interface Props {
  type: StaffKind;
  /** Resolves once it is known what became of the choice. */
  onChange: (member: StaffMember) => Promise<void>;
}

/** The people of the shop who do one kind of work. A tap chooses. */
export function StaffPickList({ type, onChange }: Props) {
  const members = useAppSelector((state) => getNewStaffSelectorItems(state, type)) ?? [];
  const { isLoading } = useAppSelector(getStaffFetchStatus);
  /** Whoever was chosen last, while that is on its way. */
  const [chosen, setChosen] = useState<number>();
  const choose = async (member: StaffMember) => {
    setChosen(member.id);
    await onChange(member);
    setChosen((latest) => (latest === member.id ? undefined : latest));
  };

  // What is known stays in sight while it is loaded anew.
  if (isLoading && !members.length) return <DotsLoader layout={styles.loader} />;
  return (
    <View>
      {members.map((member, index) => (
        <Touchable
          key={member.id}
          feedback="fade"
          onPress={() => void choose(member)}
          style={[styles.row, index > 0 && styles.divided]}
          testID={`staff_${member.id}`}
        >
          <StaffPortrait photo={member.photo} kind={type} />
          <View style={styles.texts}>
            <Text bold numberOfLines={1}>
              {getTitle(member, type)}
            </Text>
            <Text kind="d2" color={colors.quietText} numberOfLines={2}>
              {getNote(member, type)}
            </Text>
          </View>
          {chosen === member.id ? (
            <DotsLoader />
          ) : (
            <View style={styles.choose}>
              <Text bold color={colors.greenText}>
                {t('common.choose')}
              </Text>
              <FontAwesome name="angle-right" size={rem(1.2)} color={colors.greenText} />
            </View>
          )}
        </Touchable>
      ))}
    </View>
  );
}

/** Somebody without a name is stored under the phone. */
const hasName = ({ name, phone }: StaffMember) => Boolean(name) && name !== phone;

const getTitle = (member: StaffMember, type: StaffKind) => {
  if (hasName(member)) return member.name;
  return type === 'florist' ? showPhone(member.phone) : member.phone;
};

function getNote(member: StaffMember, type: StaffKind) {
  if (type === 'florist') return hasName(member) ? showPhone(member.phone) : '';
  const { current_day_first_half: before = 0, current_day_second_half: after = 0 } =
    member.orders_count ?? {};
  return t('staff.courier_orders_count', { before, after });
}

const styles = StyleSheet.create({
  loader: { alignSelf: 'center', marginVertical: spaces.xl },
  row: {
    minHeight: rem(4),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingVertical: spaces.s,
  },
  divided: { borderTopWidth: hairline, borderColor: colors.line },
  texts: { flex: 1 },
  choose: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
});
