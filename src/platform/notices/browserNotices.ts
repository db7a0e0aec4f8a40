import { showBanner } from './showBanner';
import type { LocalNotice, Notices, TappedNotice } from './types';

let listener: ((notice: TappedNotice) => void) | undefined;

function tap({ data }: LocalNotice) {
  const foreground = document.visibilityState === 'visible';
  window.focus();
  listener?.({ data, foreground });
}

/** The browser's own notices. */
export const browserNotices: Notices = {
  // Kinds of notices and numbers on an icon are a phone's.
  createChannel: async () => undefined,
  clearBadge: async () => undefined,
  async show(notice) {
    if (typeof Notification === 'undefined' || Notification.permission !== 'granted') return;
    try {
      const shown = new Notification(notice.title, { body: notice.message });
      shown.onclick = () => {
        shown.close();
        tap(notice);
      };
    } catch {
      // A phone's browser lets no page show them by itself.
      showBanner(notice, () => tap(notice));
    }
  },
  onTap(next) {
    listener = next;
    return () => {
      if (listener === next) listener = undefined;
    };
  },
};
