import type { PhotoBlocker } from './PhotoBlockerPullUp';

/** What keeps an assembled order in the shop: nobody could deliver it without a time and an address. */
export function findBlocker(needsTime: boolean, needsAddress: boolean): PhotoBlocker | undefined {
  if (needsTime && needsAddress) return 'BLOCKER_PHOTO_TIME_ADDRESS';
  if (needsTime) return 'BLOCKER_PHOTO_TIME';
  return needsAddress ? 'BLOCKER_PHOTO_ADDRESS' : undefined;
}
