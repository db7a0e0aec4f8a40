import { defineChange } from '@/store/changes/defineChange';
import { addProductQR, editProductQR } from '@/store/ordersNew/orderActions';
import { ofOrder, readOrder, type OfOrder } from '@/store/ordersNew/orderChanges';
import type { OrderAnswer } from '@/store/ordersNew/orderRequests';
import type { OrderRecord } from '@/store/ordersNew/orderTypes';
import { getOrder } from '@/store/ordersNew/selectors';

interface Code extends OfOrder {
  /** The order's line. */
  line: number;
  code: string;
}

type Order = Pick<OrderRecord, 'mainProducts'>;

const listCodes = ({ mainProducts }: Order, { line }: Code) =>
  mainProducts.find(({ order_item_id: id }) => id === line)?.code_nomenclature ?? [];

const hasCode = (order: Order, sent: Code): boolean =>
  listCodes(order, sent).some(({ code }) => code === sent.code);

/** The marking code of one more unit. */
export const newMarkingCode = defineChange({
  ...ofOrder,
  name: 'marking code',
  about: ({ line }: Code) => line,
  note: (found: OrderAnswer, sent) => hasCode(readOrder(found), sent),
  held(state, sent) {
    const order = getOrder(state, sent.orderUID);
    return order && hasCode(order, sent);
  },
  find: (found, sent, wasThere) => !wasThere && hasCode(readOrder(found), sent),
  send: ({ orderUID, line, code }) => addProductQR(orderUID, line, code),
});

interface ChangedCode extends Code {
  codeID: number;
}

export const changedMarkingCode = defineChange({
  ...ofOrder,
  name: 'changed marking code',
  about: ({ codeID }: ChangedCode) => codeID,
  record: (found: OrderAnswer, sent) =>
    listCodes(readOrder(found), sent).find(({ id }) => id === sent.codeID),
  wish: ({ code }) => ({ code }),
  send: ({ orderUID, line, codeID, code }) => editProductQR(orderUID, line, codeID, code),
});
