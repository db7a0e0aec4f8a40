import { shopHiding, shopOpening } from '@/store/shop/shopRequests';
import { encodeForm } from '@/core/request/encodeForm';

const updateSettings = (fields: Record<string, unknown>) => ({
  endpoint: 'manager/updateSettings/',
  data: encodeForm(fields),
});

/** Hides the shop from the customers, or shows it again. */
export const changeShopClosed = (close: boolean) =>
  shopOpening(updateSettings(close ? { selfBan: 1 } : { unban: 1 }));

/** Hides the shop for some days or for good, and says why. */
export const changeShopHidding = (days: number | string, forever: number | boolean, comment: string) =>
  shopHiding(
    updateSettings({ selfBanDays: days, selfBanForever: forever, selfBanComment: comment, selfBan: 1 }),
  );
