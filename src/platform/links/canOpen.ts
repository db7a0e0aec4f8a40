/** What no link is for: other apps have schemes of their own, and the system knows them. */
const REFUSED = new Set([
  // They run a script.
  'javascript',
  'vbscript',
  'data',
  // They read a file, or what another app keeps.
  'file',
  'filesystem',
  'blob',
  'content',
  'jar',
  // They start a part of an app by its inner name.
  'intent',
  'android-app',
]);

/** Whether an address may be handed to the system. Without a scheme that can be read nobody knows where it leads. */
export const canOpen = (url: string) => {
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(url)?.[1].toLowerCase();
  return !!scheme && !REFUSED.has(scheme);
};
