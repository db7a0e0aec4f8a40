import type { AppDispatch, AppThunk, RootState } from '@/store/types';

import { createStockConfirmation } from './createStockConfirmation';

const QUANTITY = 3;
const state = { products: { list: { availabilityConfirmationQuantity: QUANTITY } } } as RootState;

function open() {
  const sent: string[] = [];
  const dispatch = ((action: AppThunk | { payload: { data: string } }) => {
    if (typeof action === 'function') return action(dispatch, () => state);
    sent.push(decodeURIComponent(action.payload.data));
    return Promise.resolve();
  }) as AppDispatch;
  const { show, move, send } = createStockConfirmation();
  return {
    sent,
    see: (...ids: number[]) => dispatch(show(ids.map((id) => ({ id, need_confirmation: id < 10 })))),
    move: () => dispatch(move()),
    send: () => dispatch(send()),
  };
}

test('the stock is confirmed as soon as enough products were seen, each once', () => {
  const list = open();
  list.see(1, 2, 3);
  expect(list.sent).toEqual([]);
  list.see(1, 2, 10);
  list.move();
  expect(list.sent).toEqual([]);
  list.see(2, 3);
  expect(list.sent).toEqual(['ids=["1","2","3"]']);
  list.see(3, 4);
  list.send();
  list.send();
  expect(list.sent.slice(1)).toEqual(['ids=["4"]']);
});
