/** The app is in a browser already, which opens the page itself. */
export const inAppBrowser = {
  isAvailable: async () => false,
  open: async (_url: string) => undefined,
};
