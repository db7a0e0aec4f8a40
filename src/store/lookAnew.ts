import type { Outcome, RecordID } from '@/core/store/types';
import { askUntilAnswered } from '@/store/askUntilAnswered';
import { readChat } from '@/store/chats/chatActions';
import { fetchAll } from '@/store/financeNew/financeActions';
import { fetchOne } from '@/store/ordersNew/orderActions';
import { readProduct } from '@/store/products/productActions';
import type { AppThunk } from '@/store/types';

/** How a record of each kind is read. */
const LOOKS: Record<string, (id: RecordID) => AppThunk<Promise<Outcome | undefined>>> = {
  chat: (chatID) => readChat({ chatID }),
  order: (id) => fetchOne({ id }),
  finances: () => fetchAll(true),
  item: (id) => (dispatch) => dispatch(readProduct(id)),
};

/** Reads a record once more, of which the phone may not hold the latest state. */
export const lookAnew = (of: string, id: RecordID): AppThunk<Promise<unknown>> =>
  askUntilAnswered(`${of} ${id}`, LOOKS[of](id));
