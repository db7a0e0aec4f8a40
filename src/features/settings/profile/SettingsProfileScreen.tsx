import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { didSucceed } from '@/core/request/envelope';
import type { Photo } from '@/platform/photos';
import { dialogs } from '@/platform/dialogs';
import * as sessionActions from '@/store/auth/sessionActions';
import { useAppSelector } from '@/store/hooks';
import { isUserCourier } from '@/store/role/selectors';
import { useUnfinished } from '@/store/unfinished/useUnfinished';
import { useRequest } from '@/store/useRequest';
import { getUserName, getUserPhoto, getUserStatus } from '@/store/userNew/selectors';
import * as userActions from '@/store/userNew/userActions';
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

interface Profile {
  name: string;
  photo?: Photo;
}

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
  const { isFetching } = useAppSelector(getUserStatus);
  const current = useMemo(() => ({ name: storedName, photo: undefined }), [storedName]);
  const { values, change, isTouched, forget } = useUnfinished<Profile>('profile', current);
  const { name, photo } = values;
  const { askInMenu, deniedSheet } = usePhotoAccess((picked) => change({ photo: picked }), 'profile');
  const removal = useAccountRemoval();

  const canSave = isTouched && name.trim() !== '';
  const save = async () => {
    if (!didSucceed(await send(userActions.profileUpdate(values)))) return;
    // A photo chosen meanwhile has still to be saved.
    if (!forget(values)) return;
    // A courier's profile is a tab: it stays behind the one that is gone back to.
    pass(goBack);
  };
  const pass = useLeaveGuard(isTouched && !isFetching, {
    onDrop: forget,
    onSave: canSave ? () => void save() : undefined,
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
          editable={!isFetching}
          autoComplete="name"
          autoCorrect={false}
          testID="input_profile_name"
        />
        <Button
          title={t('common.save')}
          disabled={!canSave}
          loading={isFetching}
          onPress={() => void save()}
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
