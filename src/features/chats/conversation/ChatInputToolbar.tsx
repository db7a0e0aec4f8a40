import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useRef, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { device } from '@/platform/device';
import { Touchable } from '@/ui/buttons/Touchable';
import { Input } from '@/ui/fields/Input';
import type { InputHandle } from '@/ui/fields/Input/BaseInput';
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
  const field = useRef<InputHandle>(null);
  const written = text.trim();
  const canSend = written !== '' && !isLoading;
  const send = () => {
    if (!canSend) return;
    onSend(written);
    // The button that was pressed by key takes no key while it sends.
    if (device.isComputer) field.current?.focusInput();
  };
  return (
    <View style={styles.strip}>
      {actions}
      <Input
        ref={field}
        multiline
        autoGrow
        hideInputAccessory
        placeholder={t('chats.placeholder')}
        value={text}
        onChange={onTextChanged}
        onEnter={send}
        layout={styles.field}
        inputLayout={styles.text}
        testID="input_chat"
      />
      <ChatSendButton isReady={written !== ''} isLoading={isLoading} onPress={send} />
    </View>
  );
}

interface SendButtonProps {
  isReady: boolean;
  isLoading: boolean;
  onPress: () => void;
}

function ChatSendButton({ isReady, isLoading, onPress }: SendButtonProps) {
  return (
    <Touchable
      aria-label={t('common.send')}
      aria-disabled={!isReady || isLoading}
      disabled={!isReady || isLoading}
      feedback="fade"
      onPress={onPress}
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
