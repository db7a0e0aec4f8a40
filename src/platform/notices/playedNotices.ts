import { permissions } from '../permissions/index.web';
import { showBanner } from './showBanner';
import type { LocalNotice, NoticeChannel, Notices, TappedNotice } from './types';

/**
 * The phone's list of notices, played in the page: a notice shows for a moment at the top, and a press on it is
 * the tap. A test reads `shown` and taps what it likes; `__LAUNCH_NOTICE__`, set before the app starts, is the data of
 * the notice that started it.
 */
interface NoticesRecord {
  shown: LocalNotice[];
  channels: NoticeChannel[];
  badge: number;
  tap(notice: TappedNotice): void;
}

const run = globalThis as { __notices?: NoticesRecord; __LAUNCH_NOTICE__?: TappedNotice['data'] };

let listener: ((notice: TappedNotice) => void) | undefined;
let waiting: TappedNotice | undefined = run.__LAUNCH_NOTICE__ && {
  data: run.__LAUNCH_NOTICE__,
  foreground: false,
};

export const noticesRecord: NoticesRecord = {
  shown: [],
  channels: [],
  badge: 0,
  tap(notice) {
    if (listener) listener(notice);
    else waiting = notice;
  },
};

run.__notices = noticesRecord;

export const playedNotices: Notices = {
  async createChannel(channel) {
    noticesRecord.channels = [...noticesRecord.channels.filter(({ id }) => id !== channel.id), channel];
  },
  async show(notice) {
    if ((await permissions.check('notifications')) !== 'granted') return;
    noticesRecord.shown.push(notice);
    showBanner(notice, () => noticesRecord.tap({ data: notice.data, foreground: true }));
  },
  onTap(next) {
    listener = next;
    const held = waiting;
    waiting = undefined;
    if (held) next(held);
    return () => {
      if (listener === next) listener = undefined;
    };
  },
  async clearBadge() {
    noticesRecord.badge = 0;
  },
};
