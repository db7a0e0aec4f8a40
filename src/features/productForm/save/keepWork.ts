import type { AppThunk } from '@/store/types';
import { keep } from '@/store/unfinished/unfinishedWork';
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
