import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { useAppDispatch } from '@/store/hooks';
import { removeTemporary } from '@/store/products/productFormActions';
import { getTemporaryProductById } from '@/store/products/selectors';
import type { Id } from '@/store/products/types';
import type { AppThunk } from '@/store/types';

import { useFormSubject } from '../form/FormSubject';

interface Options {
  hasUnsent: () => boolean;
  keepDraft: () => Id;
}

/**
 * While the user is in another app, during a call or with the camera, the phone may end this one: what the form holds
 * then waits as a draft. Whoever comes back in time finds the form itself.
 */
export function useBackgroundDraft({ hasUnsent, keepDraft }: Options) {
  const dispatch = useAppDispatch();
  const { productID, isTemporary } = useFormSubject();
  const keep = useEffectEvent(() => {
    if (!hasUnsent()) return undefined;
    if (isTemporary) {
      keepDraft();
      return undefined;
    }
    // Older changes of the same product aren't given up for these.
    const hasOther: AppThunk<boolean> = (_dispatch, getState) =>
      !!getTemporaryProductById(getState(), productID);
    return dispatch(hasOther) ? undefined : keepDraft();
  });

  useEffect(() => {
    let added: Id | undefined;
    const { remove } = AppState.addEventListener('change', (state) => {
      if (state === 'background') added ??= keep();
      if (state !== 'active' || added === undefined) return;
      dispatch(removeTemporary(added));
      added = undefined;
    });
    return remove;
  }, [dispatch]);
}
