import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { Image, Platform, StyleSheet, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { getAuthID } from '@/store/auth/selectors';
import { useSending } from '@/store/changes/useSending';
import { tellEnding } from '@/store/changes/changeActions';
import { photographing } from '@/store/chats/chatChanges';
import { useAppSelector } from '@/store/hooks';
import { TextLink } from '@/ui/buttons/TextLink';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { SentShare } from '@/ui/states/SentShare';
import { Spinner } from '@/ui/states/Spinner';
import { colors, sizes, spaces } from '@/ui/theme/theme';

/** A photo before it is sent. It stays until the marketplace has it, so that it can be sent again. */
export function PhotoFormScreen() {
  const { chatID = '', photo } = useRouteParams<'PhotoForm'>();
  const { goBack } = useAppNavigation();
  const author = useAppSelector(getAuthID);
  /** From 0 to 1 while the photo goes out. */
  const [share, setShare] = useState(0);
  const { isBusy, send } = useSending(photographing, {
    about: chatID,
    isOpen: useNavigation().isFocused,
    onEnd(ending) {
      setShare(0);
      tellEnding(ending);
      if (ending.status === 'done') goBack();
    },
  });

  const done = useMemo(
    () => (
      <View style={styles.done}>
        {isBusy ? (
          <Spinner />
        ) : (
          <TextLink
            onPress={() => photo && send({ chatID, author, photo, onProgress: setShare })}
            testID="btn_photo_done"
          >
            {t('common.done')}
          </TextLink>
        )}
      </View>
    ),
    [author, chatID, isBusy, photo, send],
  );
  useScreenHeader({ title: t('chats.upload_image'), right: done });

  return (
    <Screen edges={['bottom']}>
      <Image
        source={{ uri: photo?.path }}
        resizeMode="contain"
        aria-label={t('chats.photo_label')}
        style={styles.photo}
      />
      <View style={styles.foot}>{isBusy && <SentShare share={share} label={t('chats.upload_image')} />}</View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  done: {
    minWidth: sizes.touch,
    minHeight: sizes.touch,
    // In line with the page; a phone's header keeps a distance of its own.
    paddingRight: Platform.OS === 'web' ? spaces.l : spaces.m,
    alignItems: 'center',
    justifyContent: 'center',
  },
  photo: { flex: 1, width: '100%', backgroundColor: colors.light },
  foot: { height: sizes.touch, justifyContent: 'center', paddingHorizontal: spaces.l },
});
