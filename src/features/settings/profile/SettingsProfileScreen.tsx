import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { dialogs } from '@/platform/dialogs';
import * as sessionActions from '@/store/auth/sessionActions';
import { tellEnding } from '@/store/changes/changeActions';
import { useAppSelector } from '@/store/hooks';
import { isUserCourier } from '@/store/role/selectors';
import { useForm } from '@/store/unfinished/useForm';
import { useRequest } from '@/store/useRequest';
import { profileForm } from '@/store/userNew/profileForm';
import { getUserName, getUserPhoto } from '@/store/userNew/selectors';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Input } from '@/ui/fields/Input';
import { usePhotoAccess } from '@/ui/photos/usePhotoAccess';
import { Avatar } from '@/ui/pictures/Avatar';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Screen } from '@/ui/screens/Screen';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { getGradientByString } from '@/ui/theme/avatarGradients';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';

import { WhenPhotoIsBack } from '../WhenPhotoIsBack';
import { useAccountRemoval } from './useAccountRemoval';

/** Name and photo of whoever is signed in, and the ways out: logging out, or leaving for good. */
export const SettingsProfileScreen = () => (
  <WhenPhotoIsBack>
    <ProfileForm />
  </WhenPhotoIsBack>
);

function ProfileForm() {
  const { goBack } = useAppNavigation();
  const send = useRequest();
  const isCourier = useAppSelector(isUserCourier);
  const storedName = useAppSelector(getUserName);
  const storedPhoto = useAppSelector(getUserPhoto);
  const form = useForm(profileForm, undefined, {
    isOpen: useNavigation().isFocused,
    onEnd(ending, isAll) {
      tellEnding(ending);
      // A photo chosen meanwhile has still to be saved. A courier's profile is a tab: it stays behind the one that is
      // gone back to.
      if (ending.status === 'done' && isAll) pass(goBack);
    },
  });
  const { values, change, isSaving } = form;
  const { name, photo } = values;
  const { askInMenu, deniedSheet } = usePhotoAccess((picked) => change({ photo: picked }), 'profile');
  const removal = useAccountRemoval();

  const canSave = form.isTouched && name.trim() !== '';
  const save = () => void form.save();
  const pass = useLeaveGuard(form.isTouched && !isSaving, {
    onDrop: form.forget,
    onSave: canSave ? save : undefined,
  });

  const askToLogOut = () =>
    dialogs.alert(t('settings.confirm_logout'), undefined, [
      { text: t('user.stay_on'), style: 'cancel' },
      { text: t('user.logout_confirm'), onPress: () => void send(sessionActions.logout()) },
    ]);

  return (
    <Screen>
      {isCourier ? (
        <View style={styles.top}>
          <RemoveButton {...removal} />
        </View>
      ) : (
        <Header {...removal} />
      )}
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <Touchable
          aria-label={t('user.change_photo')}
          feedback="fade"
          onPress={askInMenu}
          style={styles.avatar}
          testID="btn_profile_photo"
        >
          <Avatar
            name={name}
            photo={photo?.path ?? storedPhoto}
            gradient={storedName ? getGradientByString(storedName) : undefined}
            size={rem(8.75)}
          />
          <View style={styles.badge}>
            <FontAwesome name="pencil" size={rem(1.1)} color={colors.white} />
          </View>
        </Touchable>
        <Input
          title={t('user.profile_name')}
          value={name}
          onChange={(text) => change({ name: text })}
          editable={!isSaving}
          autoComplete="name"
          autoCorrect={false}
          testID="input_profile_name"
        />
        <Button
          title={t('common.save')}
          disabled={!canSave}
          disabledColor={colors.disabledGround}
          loading={isSaving}
          onPress={save}
          testID="btn_profile_save"
        />
        <Button
          kind="text"
          look={{ text: colors.error }}
          title={t('settings.exit_long')}
          onPress={askToLogOut}
          testID="btn_logout"
        />
      </KeyboardAwareScrollView>
      {deniedSheet}
    </Screen>
  );
}

type Removal = ReturnType<typeof useAccountRemoval>;

function Header({ ask, isAsking }: Removal) {
  useScreenHeader({
    title: t('profile.user_details.header'),
    right: useMemo(() => <RemoveButton ask={ask} isAsking={isAsking} />, [ask, isAsking]),
  });
  return null;
}

const RemoveButton = ({ ask, isAsking }: Removal) => (
  <Touchable
    aria-label={t('settings.delete_acc_confirm')}
    disabled={isAsking}
    feedback="fade"
    onPress={ask}
    style={styles.remove}
    testID="btn_profile_remove"
  >
    <FontAwesome name="trash-o" size={rem(1.3)} color={isAsking ? colors.disabled : colors.error} />
  </Touchable>
);

const styles = StyleSheet.create({
  top: { alignItems: 'flex-end', paddingRight: spaces.s },
  content: { gap: spaces.l, padding: spaces.l },
  avatar: { alignSelf: 'center', marginVertical: spaces.s },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: rem(2.5),
    height: rem(2.5),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: colors.white,
    borderRadius: rem(1.25),
    backgroundColor: colors.green,
  },
  remove: { width: sizes.touch, height: sizes.touch, alignItems: 'center', justifyContent: 'center' },
});
