import { SHOP_CLOSED_STATUS_HIDE, SHOP_CLOSED_STATUS_SAVE } from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import type { RequestAction } from '@/core/store/types';
import type { SessionShop } from '@/store/sessionTypes';

type Answer = { shop: Pick<SessionShop, 'ban' | 'selfBan' | 'canUnban'> };

const updateSettings = (type: string, fields: Record<string, unknown>): RequestAction<Answer> => ({
  type,
  payload: { endpoint: 'manager/updateSettings/', data: encodeForm(fields) },
});

/** Hides the shop from the customers, or shows it again. */
export const changeShopClosed = (close: boolean) =>
  updateSettings(SHOP_CLOSED_STATUS_SAVE, close ? { selfBan: 1 } : { unban: 1 });

/** Hides the shop for some days or for good, and says why. */
export const changeShopHidding = (days: number | string, forever: number | boolean, comment: string) =>
  updateSettings(SHOP_CLOSED_STATUS_HIDE, {
    selfBanDays: days,
    selfBanForever: forever,
    selfBanComment: comment,
    selfBan: 1,
  });
