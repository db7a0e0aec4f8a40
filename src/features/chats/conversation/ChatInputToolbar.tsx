import FontAwesome from '@expo/vector-icons/FontAwesome';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Touchable } from '@/ui/buttons/Touchable';
import { Input } from '@/ui/fields/Input';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';

interface Props {
  text: string;
  onTextChanged: (text: string) => void;
  /** Receives the text without the blanks around it. */
  onSend: (text: string) => void;
  /** Something is being sent. */
  isLoading: boolean;
  /** What else can be sent: it stands at the start. */
  actions?: ReactNode;
}

/** The strip in which one writes. */
export function ChatInputToolbar({ text, onTextChanged, onSend, isLoading, actions }: Props) {
  return (
    <View style={styles.strip}>
      {actions}
      <Input
        multiline
        autoGrow
        hideInputAccessory
        placeholder={t('chats.placeholder')}
        value={text}
        onChange={onTextChanged}
        layout={styles.field}
        inputLayout={styles.text}
        testID="input_chat"
      />
      <ChatSendButton text={text.trim()} isLoading={isLoading} onSend={onSend} />
    </View>
  );
}

function ChatSendButton({ text, isLoading, onSend }: Pick<Props, 'text' | 'isLoading' | 'onSend'>) {
  const isReady = text !== '';
  return (
    <Touchable
      aria-label={t('common.send')}
      aria-disabled={!isReady || isLoading}
      disabled={!isReady || isLoading}
      feedback="fade"
      onPress={() => onSend(text)}
      style={styles.place}
      testID="btn_chat_send"
    >
      <View style={[styles.disc, isReady && styles.ready]}>
        {isLoading ? (
          <ActivityIndicator size="small" color={isReady ? colors.white : colors.black} />
        ) : (
          <FontAwesome name="arrow-up" size={rem(0.9)} color={isReady ? colors.white : colors.markLine} />
        )}
      </View>
    </Touchable>
  );
}

const DISC = rem(2);
const HEIGHT = Math.max(sizes.touch, rem(2.6));

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingVertical: spaces.s,
    paddingHorizontal: spaces.xs,
    borderTopWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  field: { flex: 1, minHeight: HEIGHT, borderRadius: HEIGHT / 2, backgroundColor: colors.ground },
  text: { maxHeight: rem(5.6) },
  place: { width: sizes.touch, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.gray,
    backgroundColor: colors.white,
  },
  ready: { borderColor: colors.green, backgroundColor: colors.green },
});
