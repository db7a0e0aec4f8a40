import { useIsFocused } from '@react-navigation/native';
import { useMemo, useRef, useState, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { TextLink } from '@/ui/buttons/TextLink';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { SentShare } from '@/ui/states/SentShare';
import { Spinner } from '@/ui/states/Spinner';
import { colors, sizes, spaces } from '@/ui/theme/theme';

/** A photo before it is sent. It stays until the marketplace has it, so that it can be sent again. */
export function PhotoFormScreen() {
  const { photo, onSubmit } = useRouteParams<'PhotoForm'>();
  const { goBack } = useAppNavigation();
  const isFocused = useIsFocused();
  /** From 0 to 1 while the photo goes out. */
  const [share, setShare] = useState<number>();
  const isHere = useRef(isFocused);
  useEffect(() => {
    isHere.current = isFocused;
    return () => {
      isHere.current = false;
    };
  }, [isFocused]);

  const isSending = share !== undefined;
  const done = useMemo(() => {
    // Who has left meanwhile is somewhere else already.
    const close = () => {
      if (isHere.current) goBack();
    };
    const send = async () => {
      setShare(0);
      const isSent = await onSubmit?.(setShare, close);
      setShare(undefined);
      if (isSent) close();
    };
    return (
      <View style={styles.done}>
        {isSending ? (
          <Spinner />
        ) : (
          <TextLink onPress={() => void send()} testID="btn_photo_done">
            {t('common.done')}
          </TextLink>
        )}
      </View>
    );
  }, [goBack, isSending, onSubmit]);
  useScreenHeader({ title: t('chats.upload_image'), right: done });

  return (
    <Screen edges={['bottom']}>
      <Image
        source={{ uri: photo }}
        resizeMode="contain"
        aria-label={t('chats.photo_label')}
        style={styles.photo}
      />
      <View style={styles.foot}>
        {isSending && <SentShare share={share} label={t('chats.upload_image')} />}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  done: {
    minWidth: sizes.touch,
    minHeight: sizes.touch,
    paddingRight: spaces.m,
    alignItems: 'center',
    justifyContent: 'center',
  },
  photo: { flex: 1, width: '100%', backgroundColor: colors.light },
  foot: { height: sizes.touch, justifyContent: 'center', paddingHorizontal: spaces.l },
});
