const isAddress = (url: string) => /^[a-z][a-z0-9+.-]*:/i.test(url);

/** What a browser can't open by itself (a phone call, an app's page) is still handed to it, as a phone would. */
export const links = {
  async open(url: string): Promise<boolean> {
    if (!isAddress(url)) return false;
    window.open(url, '_blank', 'noopener');
    return true;
  },
  openSettings: async (): Promise<void> => undefined,
};
