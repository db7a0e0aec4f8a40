import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { isPossiblePhone, showPhone } from '@/core/texts/readPhone';
import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { useHeaderSubmitParams } from '@/core/navigation/useHeaderSubmitParams';
import { dialogs } from '@/platform/dialogs';
import { getAuthID } from '@/store/auth/selectors';
import { tellEnding } from '@/store/changes/changeActions';
import type { Ending } from '@/store/changes/defineChange';
import { useSending } from '@/store/changes/useSending';
import { useAppSelector } from '@/store/hooks';
import { getRolesList, getUserRole } from '@/store/role/selectors';
import { memberForm } from '@/store/staff/memberForm';
import { memberRemoval } from '@/store/staff/memberRemoval';
import { getMemberByPhone, getStaffItem, getStaffUpdateStatus } from '@/store/staff/selectors';
import * as staffActions from '@/store/staff/staffActions';
import { useForm } from '@/store/unfinished/useForm';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { PhoneInput } from '@/ui/fields/Input/PhoneInput';
import { RadioList } from '@/ui/fields/RadioList';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useHeaderSubmit } from '@/ui/screens/useHeaderSubmit';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { describeMember } from './describeMember';

/** Takes somebody on by phone number, or gives an employee another role. */
export function StaffFormScreen() {
  const { id } = useRouteParams<'SettingsStaffForm'>();
  const isKnown = useAppSelector(getRolesList).length > 0;
  const loading = useLoading(staffActions.fetch(), { when: !isKnown });
  useFormHeader(id);
  return (
    <Loaded isKnown={isKnown} {...loading}>
      <StaffForm id={id} />
    </Loaded>
  );
}

function StaffForm({ id }: { id?: number | string }) {
  const { navigate, goBack } = useAppNavigation();
  // Somebody who is being removed stays on the screen until it closes.
  const [member] = useState(useAppSelector((state) => getStaffItem(state, id)));
  const own = { id: useAppSelector(getAuthID), role: useAppSelector(getUserRole) };
  const roles = useAppSelector(getRolesList);
  const isOpen = useIsOpen();
  const [refusal, setRefusal] = useState('');
  const [isSaved, setSaved] = useState(false);
  const onEnd = (ending: Ending) => {
    if (ending.status === 'refused') setRefusal(ending.error.msg || t('staff.error'));
    else tellEnding(ending);
    setSaved(ending.status === 'done');
  };
  const {
    values: { phone, role },
    isTouched: isDirty,
    isSaving,
    ...form
  } = useForm(memberForm, member?.id, { isOpen, onEnd });
  const removal = useSending(memberRemoval, { about: member?.id, isOpen, onEnd });
  const isFetching = useAppSelector(getStaffUpdateStatus).isFetching || isSaving || removal.isBusy;
  // A refused number has to be changed first. A role may be refused only for the moment.
  const isFilled = isDirty && (!!member || isPossiblePhone(phone)) && role !== 0 && (!refusal || !!member);

  const change = (fields: Parameters<typeof form.change>[0]) => {
    form.change(fields);
    setRefusal('');
  };
  const save = () => {
    setRefusal('');
    void form.save();
  };
  const typed = useAppSelector((state) => getMemberByPhone(state, phone));
  const { canBeRemoved, isOwnRole } = describeMember({ member, typed, role, own });
  /** The form no longer tells once it is saved. */
  const isOwnRoleSent = useRef(false);
  const askToSave = () => {
    isOwnRoleSent.current = isOwnRole;
    if (!isOwnRole) return save();
    const chosen = roles.find(({ value }) => value === role);
    dialogs.alert(`${t('staff.role')}: ${chosen?.title}`, chosen?.desc, [
      { text: t('settings.delete_acc_no'), style: 'cancel' },
      { text: t('common.save'), style: 'destructive', onPress: save },
    ]);
  };
  const remove = () => {
    setRefusal('');
    if (member) void removal.send(member.id);
  };
  useHeaderSubmit({
    isFilled,
    isDirty,
    isFetching,
    isSuccessful: isSaved,
    onSubmit: askToSave,
    onDrop: form.forget,
    onSuccess: () => {
      dialogs.alert(t('settings.success'), undefined, [{ text: t('common.ok') }]);
      if (isOwnRoleSent.current) navigate('Loading');
      else goBack();
    },
  });

  const askToRemove = () =>
    dialogs.alert(`${t('common.delete')}: ${member?.name}`, undefined, [
      { text: t('settings.delete_acc_no'), style: 'cancel' },
      { text: t('common.delete'), style: 'destructive', onPress: remove },
    ]);

  return (
    <FormScreenLayout
      mode="edit"
      keyboardShouldPersistTaps="never"
      title={member ? `${t('staff.title_edit_item')} ${showPhone(member.phone)}` : t('staff.title_form')}
      isFilled={isFilled}
      isFetching={isFetching}
      onSubmit={askToSave}
      submitTestID="btn_staff_save"
      renderContent={() => (
        <View style={styles.fields}>
          {!member && (
            <PhoneInput
              value={phone}
              onChange={(text) => change({ phone: text })}
              hasError={!!refusal}
              testID="input_staff_phone"
            />
          )}
          {!!refusal && (
            <Text kind="d2" color={colors.error} role="alert" testID="staff_error">
              {refusal}
            </Text>
          )}
          <Text kind="h3" style={styles.heading}>
            {t('staff.role')}
          </Text>
          <RadioList
            items={roles}
            value={role}
            onPress={(value) => change({ role: value })}
            itemTestID="radio_staff_role"
          />
          {canBeRemoved && (
            <Button
              kind="text"
              look={{ text: colors.error }}
              title={t('common.delete')}
              onPress={askToRemove}
              layout={styles.remove}
              testID="btn_staff_remove"
            />
          )}
        </View>
      )}
    />
  );
}

function useFormHeader(id?: number | string) {
  const { active = false, onSubmit } = useHeaderSubmitParams();
  const right = useMemo(
    () => <ButtonKit.Nav scene="StaffForm" title={t('common.done')} disabled={!active} onPress={onSubmit} />,
    [active, onSubmit],
  );
  useScreenHeader({ title: t(id ? 'staff.old' : 'staff.new'), right });
}

const styles = StyleSheet.create({
  fields: { gap: spaces.m },
  heading: { marginTop: spaces.m },
  remove: { alignSelf: 'flex-start' },
});
