import { useEffect, useEffectEvent } from 'react';

import { photos, type Photo } from '@/platform/photos';
import { storage } from '@/platform/storage';

import { useImagePicker, type PhotoSettings } from './useImagePicker';

/** What requests say of a photo's origin: taken with the camera, or picked from the library. */
export type MadeBy = 0 | 1;

interface Question {
  asker: string;
  madeBy: MadeBy;
}

const KEY = 'photoQuestion';

async function readQuestion(): Promise<Question | undefined> {
  try {
    return JSON.parse((await storage.getItem(KEY)) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/** Only the place that had asked gets the photo; until it opens, the phone keeps it. */
async function takeLost(asker: string) {
  const question = await readQuestion();
  if (!asker || question?.asker !== asker) return undefined;
  const [photo] = await photos.takeLost();
  if (!photo) return undefined;
  await storage.removeItem(KEY);
  return { photo, madeBy: question.madeBy };
}

/**
 * Android may end the app while its camera is open. The photo then comes back to whoever had asked for it, as soon as
 * that is on screen again. Returns what has to go around the asking.
 */
export function useLostPhoto(
  asker: string,
  onPhoto: (photo: Photo, madeBy: MadeBy) => void,
  settings?: PhotoSettings,
) {
  const { openCropper } = useImagePicker();
  const handOver = useEffectEvent(onPhoto);
  useEffect(() => {
    takeLost(asker).then(
      (lost) => lost && openCropper(lost.photo.path, (photo) => handOver(photo, lost.madeBy), settings),
      () => undefined,
    );
  }, [asker, openCropper, settings]);

  return async (madeBy: MadeBy, ask: () => Promise<void>) => {
    // A full storage is no reason to take no photo.
    await storage.setItem(KEY, JSON.stringify({ asker, madeBy })).catch(() => undefined);
    await ask();
    await storage.removeItem(KEY).catch(() => undefined);
  };
}
