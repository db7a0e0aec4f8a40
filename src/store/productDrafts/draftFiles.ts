import { keptFiles } from '@/platform/keptFiles';
import { ITEMS } from '@/store/productDrafts/productDrafts';
import type { PickedVideo, ProductPhoto } from '@/store/products/types';
import type { AppThunk } from '@/store/types';
import type { Touched } from '@/store/unfinished/reducer';
import { getTouched, rewriteAll } from '@/store/unfinished/unfinishedWork';

/** The photos and the video that only the phone has. */
function readFiles({ images, video }: Touched) {
  const photos = (images?.now ?? []) as ProductPhoto[];
  const picked = video?.now as Partial<PickedVideo> | '' | undefined;
  return { photos, video: picked && picked.path ? (picked as PickedVideo) : undefined };
}

let restoring: Promise<void> | undefined;

/** Has the photos and the video of unfinished work outlive the app, as its texts do. */
export const keep =
  (work: string): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    await restoring;
    const { photos, video } = readFiles(getTouched(getState(), work));
    const files = [...photos.filter(({ mime }) => mime), ...(video ? [video] : [])];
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
      const { photos, video } = readFiles(touched);
      const found = await Promise.all(photos.map((photo) => (photo.mime ? find(photo) : photo)));
      const images = found.filter((photo) => photo !== undefined);
      const film = video && (await find(video));
      // Another tab of the browser may still hold the files at their earlier addresses.
      const files = [...photos, ...images, ...(video ? [video] : []), ...(film ? [film] : [])];
      needed.push(...files.map(({ path }) => path));
      return {
        ...touched,
        ...(touched.images && { images: { ...touched.images, now: images } }),
        ...(video && { video: { ...touched.video, now: film ?? '' } }),
      };
    };
    await dispatch(rewriteAll(ITEMS, rewrite));
    await keptFiles.dropOthers(needed);
  })().catch(() => undefined));
