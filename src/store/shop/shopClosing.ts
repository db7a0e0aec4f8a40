import * as sessionActions from '@/store/auth/sessionActions';
import { defineChange } from '@/store/changes/defineChange';
import { changeShopClosed } from '@/store/shop/openingActions';
import { isShopBanned, isShopClosed } from '@/store/shop/selectors';

/** Whether the shop is hidden from the customers, by itself or by the marketplace. Only the session says it. */
export const shopClosing = defineChange({
  name: 'shop closing',
  read: sessionActions.read,
  record: ({ shop: { selfBan, ban } = {} }) =>
    selfBan === undefined ? undefined : { isClosed: selfBan || !!ban },
  held: (state) => ({ isClosed: isShopClosed(state) || isShopBanned(state) }),
  wish: (isClosed: boolean) => ({ isClosed }),
  send: (isClosed) => changeShopClosed(isClosed),
});
