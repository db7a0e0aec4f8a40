import type { Outcome } from '@/core/store/types';
import * as sessionActions from '@/store/auth/sessionActions';
import { defineChange } from '@/store/changes/defineChange';
import type { SessionResult } from '@/store/sessionTypes';
import { changeShopClosed } from '@/store/shop/openingActions';
import { isShopClosed } from '@/store/shop/selectors';

/** Whether the shop hides itself from the customers. Only the session says it. */
export const shopClosing = defineChange({
  name: 'shop closing',
  read: () => (dispatch) => dispatch(sessionActions.check()) as Promise<Outcome<SessionResult> | undefined>,
  record: ({ shop: { selfBan } = {} }) => (selfBan === undefined ? undefined : { isClosed: selfBan }),
  held: (state) => ({ isClosed: isShopClosed(state) }),
  wish: (isClosed: boolean) => ({ isClosed }),
  send: (isClosed) => changeShopClosed(isClosed),
});
