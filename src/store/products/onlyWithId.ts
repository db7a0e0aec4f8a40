import type { Outcome, RequestAction } from '@/core/store/types';
import type { Id } from '@/store/products/types';
import type { AppThunk } from '@/store/types';

/** Sends a request about a product; without the product's id nothing happens. */
export const onlyWithId =
  <T>(id: Id | null | undefined, action: RequestAction<T>): AppThunk<Promise<Outcome<T> | undefined>> =>
  (dispatch) =>
    id ? dispatch(action) : Promise.resolve(undefined);
