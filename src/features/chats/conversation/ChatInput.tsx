import { useCallback, useEffect } from 'react';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { didSucceed } from '@/core/request/envelope';
import { tellFailure } from '@/core/request/tellFailure';
import { t } from '@/core/texts/i18n';
import type { Photo } from '@/platform/photos';
import { dropSent } from '@/store/chatDrafts/chatDraftActions';
import {
  awaitNews,
  CHATS_APIS_sendImage,
  CHATS_APIS_sendMessage,
  sendTypingStatus,
} from '@/store/chats/chatActions';
import type { ChatID } from '@/store/chats/chatRecords';
import { isChatAPISImageFetching, isChatAPISMessageFetching } from '@/store/chats/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useRequest } from '@/store/useRequest';
import { usePhotoAccess } from '@/ui/photos/usePhotoAccess';
import { useDebounce } from '@/ui/time/useDebounce';

import { ChatActionsButton } from './ChatActionsButton';
import { ChatInputToolbar } from './ChatInputToolbar';
import { useSentText } from './useSentText';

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
  const send = useRequest();
  const isSending = useAppSelector(isChatAPISMessageFetching);
  const isUploading = useAppSelector(isChatAPISImageFetching);

  const tellTyping = useDebounce((typed: string) => {
    dispatch(sendTypingStatus(chatID, typed)).catch(() => undefined);
  }, TYPING_PAUSE);
  useEffect(() => tellTyping.cancel, [tellTyping]);

  const sentText = useSentText(chatID);
  const sendMessage = useRequest({
    // Nobody is asked to try again what stands in the chat.
    tell: (reason) => {
      if (!sentText.hasArrived()) tellFailure(reason);
    },
  });
  const sendText = async (trimmed: string) => {
    const expectNews = dispatch(awaitNews(chatID));
    sentText.begin(trimmed, text);
    const answer = await sendMessage(CHATS_APIS_sendMessage(chatID, trimmed));
    if (!answer) sentText.lose();
    if (!didSucceed(answer)) return;
    tellTyping.cancel();
    dispatch(dropSent(chatID, text));
    expectNews();
  };

  const preview = useCallback(
    (photo: Photo) =>
      push('PhotoForm', {
        photo: photo.path,
        onSubmit: async (onProgress) => {
          const expectNews = dispatch(awaitNews(chatID));
          const isSent = didSucceed(await send(CHATS_APIS_sendImage(chatID, photo, onProgress)));
          if (isSent) expectNews();
          return isSent;
        },
      }),
    [chatID, dispatch, push, send],
  );
  const access = usePhotoAccess(preview, `chat ${chatID}`, PHOTO);

  return (
    <>
      <ChatInputToolbar
        text={text}
        onTextChanged={(typed) => {
          onTextChanged(typed);
          tellTyping(typed);
        }}
        onSend={(trimmed) => void sendText(trimmed)}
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
