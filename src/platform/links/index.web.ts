import { canOpen } from './canOpen';

const isPage = (url: string) => /^https?:/i.test(url);
/** Calls and letters: every system has something for them. */
const isMessage = (url: string) => /^(tel|sms|mailto):/i.test(url);

export const links = {
  /** Tells whether it has opened. Of another app a browser doesn't say whether it is there. */
  async open(url: string): Promise<boolean> {
    if (!canOpen(url)) return false;
    // A call, a letter or another app leaves the page where it is; in a window of its own it would leave an empty one.
    window.open(url, isPage(url) ? '_blank' : '_self', 'noopener');
    return isPage(url) || isMessage(url);
  },
  openSettings: async (): Promise<void> => undefined,
};
