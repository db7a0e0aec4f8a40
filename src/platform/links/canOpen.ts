/** What the app hands to other apps. Addresses come from the server and from people's messages. */
const SCHEMES = new Set([
  // Pages.
  'https',
  'http',
  // Calls and letters.
  'tel',
  'telprompt',
  'sms',
  'mailto',
  // The app's own page in a store.
  'market',
  'itms-apps',
  // Maps.
  'geo',
  'comgooglemaps',
  'yandexmaps',
  'yandexnavi',
  'dgis',
  // Chats.
  'whatsapp',
  'tg',
]);

/**
 * Whether an address leads to where the app means to send its user. Any other scheme could run a script in the page,
 * read a file of the device, or start a part of another app.
 */
export const canOpen = (url: string) =>
  SCHEMES.has(/^([a-z][a-z0-9+.-]*):/i.exec(url)?.[1].toLowerCase() ?? '');
