import type { AppThunk } from '@/store/types';
import { drop, keep, listOutdated } from '@/store/unfinished/unfinishedWork';
import * as workFiles from '@/store/unfinished/workFiles';

import type { FormSubject } from '../form/FormSubject';

/** Keeps what is being changed, with the kind of product that it is for. A phone may end the app at any moment. */
export const keepWork =
  ({ work, held, initialFormData }: FormSubject, fields: Record<string, unknown>): AppThunk =>
  (dispatch) => {
    const { group, type, product_type } = initialFormData;
    dispatch(keep(work, { ...fields, group, type, product_type }, held));
    if (fields.images || fields.video) void dispatch(workFiles.keep(work));
  };

/** Forgets what was typed earlier into fields that the marketplace has changed since: the form shows them as they are. */
export const dropOutdated = ({ work, held, typed = {} }: FormSubject): AppThunk => {
  const shown = Object.entries(typed).filter(([name]) => name in held);
  return drop(work, listOutdated(Object.fromEntries(shown), held));
};
