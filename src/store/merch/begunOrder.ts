import { MERCH_FORM_RESUME } from '@/core/store/actionTypes';
import { didSucceed } from '@/core/request/envelope';
import type { Outcome, RequestAction } from '@/core/store/types';
import { isTooMuch } from '@/store/merch/isTooMuch';
import { getMerchForm, getMerchFormAddressHintData, getMerchItemsList } from '@/store/merch/selectors';
import type { MerchAddressHint, MerchForm, MerchItem } from '@/store/merch/types';
import type { AppThunk } from '@/store/types';
import { forget, getTouched, keep, putTogether } from '@/store/unfinished/unfinishedWork';

/**
 * A new order waits like a basket from its first item on, until it is sent. Of the items only the quantities are kept:
 * what they cost and how many there are is known to the catalogue.
 */
interface Begun extends Omit<MerchForm, 'items'> {
  hint: MerchAddressHint;
  quantities: Record<string, string>;
}

const WORK = 'packaging';

export const forgetBegun = () => forget(WORK);

/** Keeps the form as it is. */
export const keepBegun = (): AppThunk => (dispatch, getState) => {
  const { items, ...form } = getMerchForm(getState());
  const quantities = Object.fromEntries(items.map(({ id, quantity }) => [id, quantity]));
  const begun: Begun = { ...form, quantities, hint: getMerchFormAddressHintData(getState()) };
  dispatch(items.length > 0 ? keep<Partial<Begun>>(WORK, begun, {}) : forgetBegun());
};

const takeUp = (): AppThunk => (dispatch, getState) => {
  const { quantities, hint, ...form } = putTogether<Partial<Begun>>({}, getTouched(getState(), WORK));
  if (!quantities) return;
  const items = getMerchItemsList(getState()).flatMap((item) => {
    const quantity = quantities[item.id];
    return quantity ? [{ ...item, quantity, hasCountError: isTooMuch(item, quantity) }] : [];
  });
  dispatch({ type: MERCH_FORM_RESUME, payload: { form: { ...form, items }, hint } });
};

/** Loads the catalogue, and then the begun order into the form. */
export const withBegunOrder =
  (catalogue: RequestAction<MerchItem[]>): AppThunk<Promise<Outcome<MerchItem[]> | undefined>> =>
  async (dispatch) => {
    const outcome = await dispatch(catalogue);
    if (didSucceed(outcome)) dispatch(takeUp());
    return outcome;
  };
