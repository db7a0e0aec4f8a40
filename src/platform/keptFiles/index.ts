import { Directory, File, Paths } from 'expo-file-system';

const place = new Directory(Paths.document, 'kept');

/**
 * Files that outlive the app. A photo that was taken or picked lies where the phone may clear it away, and a browser
 * forgets it with the page.
 */
export const keptFiles = {
  /** Makes a copy and resolves with its name. Addresses change: an update of the app moves its files. */
  async keep(path: string): Promise<string> {
    place.create({ idempotent: true, intermediates: true });
    const file = new File(path);
    const name = `${Date.now()}-${file.name}`;
    await file.copy(new File(place, name));
    return name;
  },
  /** Where the copy lies in this run of the app, if it is still there. */
  async find(name: string): Promise<string | undefined> {
    const file = new File(place, name);
    return file.exists ? file.uri : undefined;
  },
  /** Nobody needs any but these. */
  async dropOthers(names: string[]): Promise<void> {
    if (!place.exists) return;
    place
      .list()
      .filter((file) => !names.includes(file.name))
      .forEach((file) => file.delete());
  },
};
