import { keptFiles } from '@/platform/keptFiles';
import type { Photo } from '@/platform/photos';
import type { PickedVideo, ProductPhoto } from '@/store/products/types';
import type { AppThunk } from '@/store/types';
import type { Touched } from '@/store/unfinished/reducer';
import { getTouched, rewriteAll } from '@/store/unfinished/unfinishedWork';

/** The photos and the video that only the phone has: an item's, or the one photo of a profile or a shop. */
function readFiles({ images, video, photo }: Touched) {
  const photos = (images?.now ?? []) as ProductPhoto[];
  const picked = video?.now as Partial<PickedVideo> | '' | undefined;
  return {
    photos,
    video: picked && picked.path ? (picked as PickedVideo) : undefined,
    photo: photo?.now as Photo | undefined,
  };
}

let restoring: Promise<void> | undefined;
let isRestored = false;

/** Whether the files of earlier runs are there again. */
export const areRestored = () => isRestored;

/** Has the photos and the video of unfinished work outlive the app, as its texts do. */
export const keep =
  (work: string): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    await restoring;
    const { photos, video, photo } = readFiles(getTouched(getState(), work));
    const files = [...photos.filter(({ mime }) => mime), video, photo].filter((file) => file !== undefined);
    // Without a copy a file is there as long as the app runs.
    await Promise.allSettled(files.map(({ path }) => keptFiles.keep(path)));
  };

/** The file of an earlier run at its address in this one. What that run had no time to copy may still be there. */
async function find<T extends { path: string }>(file: T): Promise<T | undefined> {
  await keptFiles.keep(file.path).catch(() => undefined);
  const path = await keptFiles.find(file.path);
  if (!path) return undefined;
  await keptFiles.keep(path);
  return { ...file, path };
}

/** Gives the unfinished work of earlier runs its files again: that of all users and branches. */
export const restore = (): AppThunk<Promise<void>> => (dispatch) =>
  (restoring ??= (async () => {
    const needed: string[] = [];
    const rewrite = async (touched: Touched): Promise<Touched> => {
      const { photos, video, photo } = readFiles(touched);
      if (photos.length === 0 && !video && !photo) return touched;
      const found = await Promise.all(photos.map((one) => (one.mime ? find(one) : one)));
      const images = found.filter((one) => one !== undefined);
      const film = video && (await find(video));
      const portrait = photo && (await find(photo));
      // Another tab of the browser may still hold the files at their earlier addresses.
      const files = [...photos, ...images, video, film, photo, portrait].filter((file) => file !== undefined);
      needed.push(...files.map(({ path }) => path));
      const { photo: _earlier, ...others } = touched;
      return {
        ...others,
        ...(touched.images && { images: { ...touched.images, now: images } }),
        ...(video && { video: { ...touched.video, now: film ?? '' } }),
        ...(portrait && { photo: { ...touched.photo, now: portrait } }),
      };
    };
    await dispatch(rewriteAll(rewrite));
    await keptFiles.dropOthers(needed);
  })()
    .catch(() => undefined)
    .then(() => {
      isRestored = true;
    }));
