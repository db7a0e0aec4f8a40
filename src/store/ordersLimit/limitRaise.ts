import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import * as sessionActions from '@/store/auth/sessionActions';
import { defineChange } from '@/store/changes/defineChange';
import { increaseLimit } from '@/store/ordersLimit/ordersLimitActions';
import { getOrdersLimit } from '@/store/ordersLimit/selectors';
import type { SessionResult } from '@/store/sessionTypes';

/** Lets the shop take some more orders today, and says so. Sent twice, it would bring more than the shop can make. */
export const limitRaise = defineChange({
  name: 'limit raise',
  read: sessionActions.read,
  note: ({ limits }: SessionResult) => limits,
  held: getOrdersLimit,
  find: ({ limits }, _sent, before) => (limits === undefined ? null : limits > (before ?? limits)),
  send: (_sent: undefined) => increaseLimit(),
  after:
    ({ status }) =>
    () =>
      void (status === 'done' && dialogs.alert(t('orders_limit.limit_increased'))),
});
