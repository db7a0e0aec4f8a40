import { storage } from '../storage';

const KEY = 'notices.tapped';
const KEPT = 20;

let reading: Promise<string[]> | undefined;

async function read(): Promise<string[]> {
  try {
    return JSON.parse((await storage.getItem(KEY)) ?? '[]');
  } catch {
    return [];
  }
}

/**
 * The notices that were acted on, also in earlier runs: Android hands over the one that once started the app again
 * whenever the user comes back by the list of recent apps.
 */
export async function readTapped() {
  const ids = await (reading ??= read());
  return {
    includes: (id: string) => ids.includes(id),
    add(id: string) {
      ids.push(id);
      ids.splice(0, ids.length - KEPT);
      storage.setItem(KEY, JSON.stringify(ids)).catch(() => undefined);
    },
  };
}
