import * as sessionActions from '@/store/auth/sessionActions';
import { defineChange } from '@/store/changes/defineChange';
import { changeShopClosed } from '@/store/shop/openingActions';
import { isShopClosed } from '@/store/shop/selectors';

/** Whether the shop hides itself from the customers. Only the session says it. */
export const shopClosing = defineChange({
  name: 'shop closing',
  read: sessionActions.read,
  record: ({ shop: { selfBan } = {} }) => (selfBan === undefined ? undefined : { isClosed: selfBan }),
  held: (state) => ({ isClosed: isShopClosed(state) }),
  wish: (isClosed: boolean) => ({ isClosed }),
  send: (isClosed) => changeShopClosed(isClosed),
});
