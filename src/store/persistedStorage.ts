import { AppState } from 'react-native';

import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';

const TOKEN_KEY = 'session.token';

type Slices = Record<string, string>;

/** The engine writes each slice as a text of its own inside the one item. */
function changeToken(item: string, change: (token: string) => string): string {
  const slices = JSON.parse(item) as Slices;
  if (!slices.auth) return item;
  const auth = JSON.parse(slices.auth) as { token: string };
  return JSON.stringify({ ...slices, auth: JSON.stringify({ ...auth, token: change(auth.token) }) });
}

const TRIES = 3;
const PAUSE = 300;

/**
 * An iPhone that was started for a position or a message reads nothing before its first unlock. While nobody looks at
 * the app it waits for that; somebody who looks gets the app after a few tries.
 */
async function readPatiently<T>(read: () => Promise<T>): Promise<T> {
  for (let tries = 1; ;) {
    try {
      return await read();
    } catch (error) {
      if (AppState.currentState !== 'background' && tries++ >= TRIES) throw error;
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
  }
}

let savedToken: string | undefined;

async function saveToken(token: string) {
  if (token === savedToken) return;
  await (token ? secureStorage.setItem(TOKEN_KEY, token) : secureStorage.removeItem(TOKEN_KEY));
  savedToken = token;
}

/** The kept session whose token could not be read: it stays as it is until somebody logs in. */
let unreadSession: string | undefined;

/**
 * The storage of the kept slices. The session token lies in the device's secure storage, and is put back
 * before anyone sees the restored state.
 */
export const persistedStorage = {
  async getItem(key: string): Promise<string | null> {
    savedToken = undefined;
    unreadSession = undefined;
    const item = await readPatiently(() => storage.getItem(key));
    if (!item) return item;
    try {
      const token = await readPatiently(() => secureStorage.getItem(TOKEN_KEY));
      // An item of an older version still holds the token itself.
      return changeToken(item, (held) => token ?? held);
    } catch {
      unreadSession = (JSON.parse(item) as Slices).auth;
      return item;
    }
  },
  async setItem(key: string, item: string): Promise<void> {
    let token = '';
    const bare = changeToken(item, (held) => {
      token = held;
      return '';
    });
    if (unreadSession && !token) {
      return storage.setItem(key, JSON.stringify({ ...(JSON.parse(bare) as Slices), auth: unreadSession }));
    }
    unreadSession = undefined;
    // Without the secure storage the session ends with the process, but everything else is kept.
    await saveToken(token).catch(() => undefined);
    return storage.setItem(key, bare);
  },
  removeItem: (key: string) => storage.removeItem(key),
};
