import { insistOnFile } from '@/core/start/insistOnFile';

/** Reads a file without which the app can't start. */
export async function needFile<T>(read: () => Promise<T>): Promise<T> {
  try {
    return await insistOnFile(read);
  } catch {
    // The server may have a newer app by now, without the files that this page names.
    window.location.reload();
    return new Promise<never>(() => undefined);
  }
}
