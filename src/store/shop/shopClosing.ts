import * as sessionActions from '@/store/auth/sessionActions';
import { defineChange } from '@/store/changes/defineChange';
import { changeShopClosed } from '@/store/shop/openingActions';
import { isShopBanned, isShopClosed } from '@/store/shop/selectors';

/** Whether the shop hides itself from the customers. Only the session says it. */
export const shopClosing = defineChange({
  name: 'shop closing',
  read: sessionActions.read,
  record: ({ shop: { selfBan, ban } = {} }) =>
    selfBan === undefined ? undefined : { isClosed: selfBan, isBanned: !!ban },
  held: (state) => ({ isClosed: isShopClosed(state), isBanned: isShopBanned(state) }),
  wish: (isClosed: boolean): { isClosed: boolean; isBanned?: boolean } => ({ isClosed }),
  // An open shop is hidden by nobody; one that closes stays so when the marketplace shows it again.
  isReached: (held, { isClosed }) => (isClosed ? held.isClosed : !held.isClosed && !held.isBanned),
  send: (isClosed) => changeShopClosed(isClosed),
});
