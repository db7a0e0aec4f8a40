const PAUSES = [500, 1000, 2000, 4000];

/** Reads a file that a page can't go on without, however often the connection fails. */
export async function insistOnFile<T>(read: () => Promise<T>): Promise<T> {
  for (const pause of PAUSES) {
    try {
      return await read();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return read();
}
