import { isPermissionGeoGranted, isPermissionNotifRequestableByTime } from '@/store/permissions/selectors';
import { isUserCourier } from '@/store/role/selectors';
import { getShopModeration } from '@/store/shop/selectors';
import type { RootState } from '@/store/types';
import { PullUp } from '@/ui/windows/PullUp';

const { PERMISSIONS_GEO_REQUEST, PERMISSIONS_NOTIF_REQUEST } = PullUp.UID;

/** A courier is followed on the map first of all; a shop under moderation has no orders to hear of yet. */
export function chooseSheet(state: RootState): string | undefined {
  if (isUserCourier(state) && !isPermissionGeoGranted(state)) return PERMISSIONS_GEO_REQUEST;
  const isReady = isUserCourier(state) || getShopModeration(state).wasModerationFetched;
  return isReady && isPermissionNotifRequestableByTime(state) ? PERMISSIONS_NOTIF_REQUEST : undefined;
}
