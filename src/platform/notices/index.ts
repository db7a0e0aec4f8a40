import * as Notifications from 'expo-notifications';
import { AppState } from 'react-native';

import { readTapped } from './readTapped';
import type { Notices, TappedNotice } from './types';

/** Both systems know a sound by the name of its file. */
const soundFile = (sound: string) => `${sound}.wav`;

Notifications.setNotificationHandler({
  // What the server sends while the app is in front reaches it as a message, so only our own notices are shown.
  async handleNotification({ request }) {
    const isOurs = (request.trigger as { type?: string } | null)?.type !== 'push';
    return {
      shouldShowBanner: isOurs,
      shouldShowList: isOurs,
      shouldPlaySound: isOurs,
      shouldSetBadge: false,
    };
  },
});

function read({ notification }: Notifications.NotificationResponse): TappedNotice['data'] {
  const { trigger, content } = notification.request;
  // iOS keeps the fields of a message from the server in its payload.
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return payload ?? content.data ?? {};
}

export const notices: Notices = {
  async createChannel({ id, name, sound }) {
    await Notifications.setNotificationChannelAsync(id, {
      name,
      sound: soundFile(sound),
      importance: Notifications.AndroidImportance.HIGH,
      enableVibrate: true,
    });
  },
  async show({ title, message, channelId, sound, data }) {
    await Notifications.scheduleNotificationAsync({
      content: { title, body: message, sound: soundFile(sound), data },
      trigger: { channelId },
    });
  },
  onTap(listener) {
    let isOver = false;
    const handOver = async (response: Notifications.NotificationResponse, foreground: boolean) => {
      const tapped = await readTapped();
      if (isOver) return;
      Notifications.clearLastNotificationResponse();
      const id = response.notification.request.identifier;
      if (id && tapped.includes(id)) return;
      if (id) tapped.add(id);
      listener({ data: read(response), foreground });
    };
    const waiting = Notifications.getLastNotificationResponse();
    // The app wasn't there when it was tapped, though it is in front by now.
    if (waiting) void handOver(waiting, false);
    const subscription = Notifications.addNotificationResponseReceivedListener(
      (response) => void handOver(response, AppState.currentState === 'active'),
    );
    return () => {
      isOver = true;
      subscription.remove();
    };
  },
  async clearBadge() {
    if ((await Notifications.getBadgeCountAsync()) > 0) await Notifications.setBadgeCountAsync(0);
  },
};
