import { canOpen } from './canOpen';

const isPage = (url: string) => /^https?:/i.test(url);

export const links = {
  async open(url: string): Promise<boolean> {
    if (!canOpen(url)) return false;
    // A call, a letter or another app leaves the page where it is; in a window of its own it would leave an empty one.
    window.open(url, isPage(url) ? '_blank' : '_self', 'noopener');
    return true;
  },
  openSettings: async (): Promise<void> => undefined,
};
