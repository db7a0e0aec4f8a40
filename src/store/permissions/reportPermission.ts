import { appStart } from '@/core/start/appStart';
import { encodeForm } from '@/core/request/encodeForm';
import { attribution } from '@/platform/attribution';
import { getAdjustCluster } from '@/store/adjust/selectors';
import { getAuthID } from '@/store/auth/selectors';
import type { geoReport } from '@/store/permissions/permissionRequests';
import { getShopID } from '@/store/shop/selectors';
import type { AppThunk, RootState } from '@/store/types';

/** Tells the server whether a permission is given, once a change and only for a known user. */
export const reportPermission =
  (
    report: typeof geoReport,
    endpoint: string,
    readReported: (state: RootState) => number | string,
    status: number,
  ): AppThunk =>
  (dispatch, getState) =>
    appStart.after(() => {
      const state = getState();
      if (!getAuthID(state) || readReported(state) === status) return;
      dispatch(report({ endpoint, data: encodeForm({ status }) }, { status })).catch(() => undefined);
    });

/** Tells the attribution service how the user answered a permission question. */
export function trackPermissionAnswer(eventToken: string, state: RootState, isGranted: boolean) {
  const shopID = getShopID(state);
  const userID = getAuthID(state);
  attribution.trackEvent(eventToken, {
    ...(shopID ? { shop_id: String(shopID) } : {}),
    ...(userID ? { user_id: String(userID) } : {}),
    cluster: String(getAdjustCluster(state)),
    is_allowed: isGranted ? '1' : '0',
  });
}
