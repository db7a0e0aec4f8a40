import { Directory, File, Paths } from 'expo-file-system';

const place = new Directory(Paths.document, 'kept');

/** A copy is named after the address from which it was made. Addresses change: an update of the app moves its files. */
const copyOf = (path: string) =>
  new File(place, /\/kept\/([^/]+)$/.exec(path)?.[1] ?? path.replace(/[^\w.]+/g, '-').slice(-120));

/**
 * Files that outlive the app. A photo that was taken or picked lies where the phone may clear it away, and a browser
 * forgets it with the page.
 */
export const keptFiles = {
  /** Makes a copy, unless there is one. */
  async keep(path: string): Promise<void> {
    place.create({ idempotent: true, intermediates: true });
    const copy = copyOf(path);
    if (!copy.exists) await new File(path).copy(copy);
  },
  /** Where the copy lies in this run of the app, if it is still there. */
  async find(path: string): Promise<string | undefined> {
    const copy = copyOf(path);
    return copy.exists ? copy.uri : undefined;
  },
  /** Nobody needs any but these. */
  async dropOthers(paths: string[]): Promise<void> {
    if (!place.exists) return;
    const names = paths.map((path) => copyOf(path).name);
    place
      .list()
      .filter((file) => !names.includes(file.name))
      .forEach((file) => file.delete());
  },
};
