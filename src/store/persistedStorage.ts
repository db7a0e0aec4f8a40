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

let savedToken: string | undefined;

async function saveToken(token: string) {
  if (token === savedToken) return;
  await (token ? secureStorage.setItem(TOKEN_KEY, token) : secureStorage.removeItem(TOKEN_KEY));
  savedToken = token;
}

/**
 * The storage of the kept slices. On phones the session token lies in the device's secure storage, and is put back
 * before anyone sees the restored state.
 */
export const persistedStorage = {
  async getItem(key: string): Promise<string | null> {
    const item = await storage.getItem(key);
    if (!item || !secureStorage.isAvailable) return item;
    const token = await secureStorage.getItem(TOKEN_KEY).catch(() => null);
    // An item of an older version still holds the token itself.
    return changeToken(item, (held) => token ?? held);
  },
  async setItem(key: string, item: string): Promise<void> {
    if (!secureStorage.isAvailable) return storage.setItem(key, item);
    let token = '';
    const bare = changeToken(item, (held) => {
      token = held;
      return '';
    });
    // Without the secure storage the session ends with the process, but everything else is kept.
    await saveToken(token).catch(() => undefined);
    return storage.setItem(key, bare);
  },
  removeItem: (key: string) => storage.removeItem(key),
};
