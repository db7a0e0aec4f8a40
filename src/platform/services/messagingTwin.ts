import { settings } from '@/platform/settings';

import { createListeners } from '../createListeners';
import { noticesRecord } from '../notices/playedNotices';
import type { TappedNotice } from '../notices/types';
import type { Messaging, PushMessage } from './types';

/**
 * Push messaging in a browser. The stand-in marketplace delivers: `{ data }` arrives while the app is in front,
 * `{ data, userInteraction: true }` is a notice tapped there, and `{ notification: { data } }` one that was tapped while
 * the app lay behind another. A test may also set the token and call `deliver` itself.
 */
interface MessagingRecord {
  token: string;
  deliver(message: DeliveredMessage): void;
  refreshToken(token: string): void;
}

interface DeliveredMessage extends PushMessage {
  userInteraction?: boolean;
  notification?: { data: TappedNotice['data'] };
}

const messages = createListeners<PushMessage>();
const tokens = createListeners<string>();

const messagingRecord: MessagingRecord = {
  // Each page is a phone of its own.
  token: `browser-${Math.random().toString(36).slice(2)}`,
  deliver(message) {
    const { data, notification, userInteraction } = message;
    if (notification) noticesRecord.tap({ data: notification.data, foreground: false });
    else if (userInteraction) noticesRecord.tap({ data: data ?? {}, foreground: true });
    else messages.tell(message);
  },
  refreshToken(token) {
    messagingRecord.token = token;
    tokens.tell(token);
  },
};

(globalThis as { __messaging?: MessagingRecord }).__messaging = messagingRecord;

let stream: EventSource | undefined;

function listenToMarketplace() {
  if (stream || !settings.apiOrigin || typeof EventSource === 'undefined') return;
  stream = new EventSource(`${settings.apiOrigin}/control/push?token=${messagingRecord.token}`);
  stream.onmessage = ({ data }) => messagingRecord.deliver(JSON.parse(data));
}

export const messagingTwin: Messaging = {
  getToken: async () => messagingRecord.token,
  onMessage(listener) {
    listenToMarketplace();
    return messages.subscribe(listener);
  },
  onTokenRefresh: tokens.subscribe,
};
