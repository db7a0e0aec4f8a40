import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { useRequest } from '@/store/useRequest';
import { getUserName, getUserStatus } from '@/store/userNew/selectors';
import { profileUpdate } from '@/store/userNew/userActions';
import { Input } from '@/ui/fields/Input';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

const { USER_NAME } = PullUp.UID;

/** Asks for the name that customers see in the chats. It stays until there is one. */
export function UserNamePullUp() {
  const send = useRequest();
  const { hide, isVisible } = usePullUp();
  const name = useAppSelector(getUserName);
  const { isFetching } = useAppSelector(getUserStatus);
  /** Nothing until the user types. */
  const [typed, setTyped] = useState<string>();

  useEffect(() => {
    if (name && isVisible(USER_NAME)) void hide(USER_NAME);
  }, [name, hide, isVisible]);

  return (
    <PullUp.Component
      fillAll
      isUserHideDisabled
      uid={USER_NAME}
      isFilled={!!typed}
      isFetching={isFetching}
      submitTitle={t('common.done')}
      submitTestID="btn_modal_username"
      onSubmit={() => void send(profileUpdate({ name: typed ?? '' }))}
    >
      <View style={styles.page}>
        <Text kind="h3" role="heading">
          {t('user.userNameModalTitle')}
        </Text>
        <Text color={colors.quietText} style={styles.text}>
          {t('user.userNameModalDesc')}
        </Text>
        <Input
          title={t('user.profile_name')}
          value={typed ?? name}
          onChange={setTyped}
          autoComplete="name"
          textContentType="name"
          testID="input_modal_username"
        />
      </View>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  page: { gap: spaces.s, paddingHorizontal: rem(1) },
  text: { marginBottom: spaces.m },
});
