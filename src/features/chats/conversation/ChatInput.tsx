import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import type { Photo } from '@/platform/photos';
import { getOpenChange } from '@/store/changes/selectors';
import { useSending } from '@/store/changes/useSending';
import { sendTypingStatus } from '@/store/chats/chatActions';
import { tellEnding } from '@/store/changes/changeActions';
import { photographing, write, writing } from '@/store/chats/chatChanges';
import type { ChatID } from '@/store/chats/chatRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { usePhotoAccess } from '@/ui/photos/usePhotoAccess';
import { useDebounce } from '@/ui/time/useDebounce';

import { ChatActionsButton } from './ChatActionsButton';
import { ChatInputToolbar } from './ChatInputToolbar';

interface Props {
  chatID: ChatID;
  text: string;
  onTextChanged: (text: string) => void;
}

const PHOTO = { longestSide: 632, quality: 0.8 };
const TYPING_PAUSE = 1000;

/** Writes and photographs into a chat. */
export function ChatInput({ chatID, text, onTextChanged }: Props) {
  const { push } = useAppNavigation();
  const dispatch = useAppDispatch();

  const tellTyping = useDebounce((typed: string) => {
    dispatch(sendTypingStatus(chatID, typed)).catch(() => undefined);
  }, TYPING_PAUSE);
  useEffect(() => tellTyping.cancel, [tellTyping]);

  const { isBusy: isSending } = useSending(writing, {
    about: chatID,
    isOpen: useNavigation().isFocused,
    onEnd: tellEnding,
  });
  const isUploading = useAppSelector((state) => !!getOpenChange(state, photographing, chatID));
  const sendText = () => {
    tellTyping.cancel();
    dispatch(write(chatID, text));
  };
  const preview = (photo: Photo) => push('PhotoForm', { chatID, photo });
  const access = usePhotoAccess(preview, `chat ${chatID}`, PHOTO);

  return (
    <>
      <ChatInputToolbar
        text={text}
        onTextChanged={(typed) => {
          onTextChanged(typed);
          tellTyping(typed);
        }}
        onSend={sendText}
        isLoading={isSending || isUploading}
        actions={
          <ChatActionsButton
            isFetching={isUploading}
            options={[
              { text: t('photo.btn_from_gallery'), onPress: () => void access.openGallery() },
              { text: t('photo.btn_from_camera'), onPress: () => void access.openCamera() },
              { text: t('common.cancel'), style: 'cancel' },
            ]}
          />
        }
      />
      {access.deniedSheet}
    </>
  );
}
