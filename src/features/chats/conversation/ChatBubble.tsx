import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { copyText } from '@/platform/clipboard';
import { fixProtocolRelativeUrl } from '@/store/fixProtocolRelativeUrl';
import { ImageViewer } from '@/ui/photos/ImageViewer';
import { Photo } from '@/ui/photos/Photo';
import { LinkedText } from '@/ui/texts/LinkedText';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, screen, spaces } from '@/ui/theme/theme';
import { showActionSheet } from '@/ui/windows/showActionSheet';

import type { ChatMessageProps } from './ChatMessageRow';

interface Props extends ChatMessageProps {
  /** Of whoever has written it. */
  name?: string;
  /** Says who wrote it and when. */
  hasHead: boolean;
  /** A line between the messages: what became of a question. */
  isInfo: boolean;
}

export function ChatBubble({ message, name, hasHead, isInfo, isOwn, rules }: Props) {
  const text = typeof message.text === 'string' ? message.text : '';
  const copy = text ? () => offerCopy(text) : undefined;
  if (isInfo) {
    return (
      <Pressable accessible={false} tabIndex={-1} onLongPress={copy} style={styles.info}>
        <LinkedText kind="d3" centered color={colors.quietText} rules={rules} onLinkLongPress={copy}>
          {text}
        </LinkedText>
      </Pressable>
    );
  }
  const isPicture = message.type === 'image';
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onLongPress={copy}
      style={[styles.bubble, isOwn && styles.own, isPicture && styles.framed]}
      testID="chat_message"
    >
      {hasHead && (
        <View style={[styles.head, isPicture && styles.headOfPicture]}>
          {!!name && (
            <Text kind="d3" bold numberOfLines={1} style={styles.name}>
              {name}
            </Text>
          )}
          <Text kind="d3" color={colors.quietText} style={styles.time}>
            {message.date.isValid() && message.date.format('HH:mm')}
          </Text>
        </View>
      )}
      {isPicture
        ? !!text && <ChatMessageImage uri={fixProtocolRelativeUrl(text)} onLongPress={copy} />
        : !!text && (
            <LinkedText kind="d2" rules={rules} linkStyle={styles.link} onLinkLongPress={copy}>
              {text}
            </LinkedText>
          )}
    </Pressable>
  );
}

const offerCopy = (text: string) =>
  // The same words in every language.
  showActionSheet([
    { text: 'Copy Text', onPress: () => void copyText(text).catch(() => false) },
    { text: 'Cancel', style: 'cancel' },
  ]);

function ChatMessageImage({ uri, onLongPress }: { uri: string; onLongPress?: () => void }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable
        role="button"
        aria-label={t('chats.photo_label')}
        onPress={() => setOpen(true)}
        onLongPress={onLongPress}
      >
        <Photo uri={uri} sign="dots" style={styles.picture} />
      </Pressable>
      {isOpen && <ImageViewer images={[uri]} onClose={() => setOpen(false)} />}
    </>
  );
}

const PICTURE = screen.width - 80 - spaces.m;

const styles = StyleSheet.create({
  bubble: {
    flexShrink: 1,
    maxWidth: '86%',
    paddingVertical: spaces.s,
    paddingHorizontal: spaces.m,
    borderRadius: radii.sheet,
    backgroundColor: colors.ground,
  },
  own: { backgroundColor: colors.ownMessage },
  framed: { maxWidth: undefined, padding: 0, paddingVertical: 0, paddingHorizontal: 0, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: spaces.s, marginBottom: 2 },
  headOfPicture: { paddingHorizontal: spaces.m, paddingTop: spaces.s, marginBottom: spaces.s },
  name: { flexShrink: 1 },
  time: { flexShrink: 0 },
  link: { color: colors.black },
  info: { flex: 1, paddingHorizontal: spaces.l },
  picture: { width: PICTURE, height: PICTURE, maxWidth: rem(17) },
});
