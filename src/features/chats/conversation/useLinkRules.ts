import { useMemo } from 'react';

import { envConfig } from '@/core/config/envConfig';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { links } from '@/platform/links';
import { callPhone } from '@/platform/links/callPhone';
import { compose } from '@/platform/links/compose';
import { linkPatterns, type LinkRule } from '@/ui/texts/splitLinks';
import { showActionSheet } from '@/ui/windows/showActionSheet';

const HOST = envConfig.API.HOST.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
const CHAT_LINK = new RegExp(`${HOST}admin/chat/?#\\S+`);
const CHAT_ID = /admin\/chat\/?#(\S+)/;

const askForPhone = (number: string) =>
  // The same words in every language.
  showActionSheet([
    { text: 'Text', onPress: () => void compose.sms(number) },
    { text: 'Call', onPress: () => void callPhone(number) },
    { text: 'Cancel', style: 'cancel' },
  ]);

const openPage = (address: string) =>
  void links.open(/^https?:/i.test(address) ? address : `https://${address}`);

/** What can be pressed in a message: another chat, a web page, a phone number, an e-mail address. */
export function useLinkRules(): LinkRule[] {
  const { push } = useAppNavigation();
  return useMemo(
    () => [
      {
        pattern: CHAT_LINK,
        onPress: (link) => {
          const id = CHAT_ID.exec(link)?.[1];
          if (id) push('Chat', { id });
        },
      },
      { pattern: linkPatterns.web, onPress: openPage },
      { pattern: linkPatterns.phone, onPress: askForPhone },
      { pattern: linkPatterns.email, onPress: (address) => void compose.mail(address) },
    ],
    [push],
  );
}
