import { useEffect } from 'react';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import type { Photo } from '@/platform/photos';
import { CHATS_APIS_sendImage, CHATS_APIS_sendMessage, sendTypingStatus } from '@/store/chats/chatActions';
import type { ChatID } from '@/store/chats/chatRecords';
import { isChatAPISImageFetching, isChatAPISMessageFetching } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { usePhotoAccess } from '@/ui/photos/usePhotoAccess';
import { useDebounce } from '@/ui/time/useDebounce';

import { useChatSending } from '../useChatSending';
import { useTextSending } from '../useTextSending';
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
  const isSending = useAppSelector(isChatAPISMessageFetching);
  const isUploading = useAppSelector(isChatAPISImageFetching);

  const tellTyping = useDebounce((typed: string) => {
    dispatch(sendTypingStatus(chatID, typed)).catch(() => undefined);
  }, TYPING_PAUSE);
  useEffect(() => tellTyping.cancel, [tellTyping]);

  const sendText = useTextSending(chatID, tellTyping.cancel);

  const sendPhoto = useChatSending(chatID);
  const preview = (photo: Photo) =>
    push('PhotoForm', {
      photo: photo.path,
      onSubmit: (onProgress, onFound) =>
        sendPhoto(CHATS_APIS_sendImage(chatID, photo, onProgress), ({ type }) => type === 'image', onFound),
    });
  const access = usePhotoAccess(preview, `chat ${chatID}`, PHOTO);

  return (
    <>
      <ChatInputToolbar
        text={text}
        onTextChanged={(typed) => {
          onTextChanged(typed);
          tellTyping(typed);
        }}
        onSend={(trimmed) => void sendText(CHATS_APIS_sendMessage(chatID, trimmed), text)}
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
