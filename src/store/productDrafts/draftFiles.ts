import { keptFiles } from '@/platform/keptFiles';
import { editTemporary } from '@/store/products/productFormActions';
import { getTemporaryProductById } from '@/store/products/selectors';
import type { Id, PickedVideo, ProductDraft, ProductPhoto } from '@/store/products/types';
import type { AppThunk } from '@/store/types';

type NewFile = Pick<PickedVideo, 'path' | 'keptAs'>;

/** Passes the photos and the video that the server doesn't have through a function; what it gives nothing for goes. */
async function changeFiles(
  { images = [], video }: ProductDraft,
  change: <T extends NewFile>(file: T) => Promise<T | undefined>,
) {
  const changed = await Promise.all(images.map((photo) => (photo.mime ? change(photo) : photo)));
  return {
    images: changed.filter((photo): photo is ProductPhoto => !!photo),
    video: video && 'path' in video ? ((await change(video)) ?? '') : video,
  };
}

/** The copies made in this run, by the file's own address. */
const copies = new Map<string, Promise<string>>();

let restoring: Promise<void> | undefined;

/** Has the photos and the video of a draft outlive the app, as its texts do. */
export const keep =
  (id: Id): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await restoring;
    const draft = getTemporaryProductById(getState(), id);
    if (!draft) return;
    const files = await changeFiles(draft, async (file) => {
      if (file.keptAs) return file;
      const copy = copies.get(file.path) ?? keptFiles.keep(file.path);
      copies.set(file.path, copy);
      // Without a copy the file is there as long as the app runs.
      return copy.then(
        (keptAs) => ({ ...file, keptAs }),
        () => file,
      );
    });
    dispatch(editTemporary(id, files));
  };

/** Gives the drafts of an earlier run their files again. What that run had no time to copy may still be there. */
export const restore = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  (restoring ??= (async () => {
    const { productDrafts: drafts } = getState();
    const needed: string[] = [];
    for (const draft of drafts) {
      const files = await changeFiles(draft, async (file) => {
        const keptAs = file.keptAs ?? (await keptFiles.keep(file.path).catch(() => ''));
        const path = keptAs && (await keptFiles.find(keptAs));
        needed.push(keptAs);
        return path ? { ...file, path, keptAs } : undefined;
      });
      dispatch(editTemporary(draft.id, files));
    }
    await keptFiles.dropOthers(needed);
  })().catch(() => undefined));
