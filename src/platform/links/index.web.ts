/** What a browser can't open by itself (a phone call, an app's page) is still handed to it, as a phone would. */
export const links = {
  canOpen: async (url: string): Promise<boolean> => /^[a-z][a-z0-9+.-]*:/i.test(url),
  async open(url: string): Promise<boolean> {
    if (!url || !(await links.canOpen(url))) return false;
    window.open(url, '_blank', 'noopener');
    return true;
  },
  openSettings: async (): Promise<void> => undefined,
};
