import { useEffect, useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  productsAIDescCheck,
  productsAIDescGenerate,
  productsAIDescReset,
} from '@/store/products/productFormActions';
import { getGroupAndTypeNames, isProductAiDescData } from '@/store/products/selectors';
import type { AppThunk } from '@/store/types';
import { useRequest } from '@/store/useRequest';

import type { AiHelp } from '../fields/AiHelp';
import { describeContents } from './describeContents';
import { useFormSubject } from './FormSubject';
import { useFormState } from './useFormState';

const readDescription: AppThunk<string> = (_dispatch, getState) =>
  isProductAiDescData(getState()).description;

/** Has the product's description written from what the form says of its contents. */
export function useAiDescription(): AiHelp {
  const dispatch = useAppDispatch();
  const send = useRequest();
  const form = useFormState();
  const { initialFormData, fields } = useFormSubject();
  const { canUseGeneration, countUseChatgptLeft } = useAppSelector(isProductAiDescData);
  const { type: typeName } = useAppSelector((state) =>
    getGroupAndTypeNames(state, initialFormData.group, initialFormData.type),
  );
  const [isLoading, setLoading] = useState(false);

  useEffect(() => {
    // Without an answer nothing is offered.
    dispatch(productsAIDescCheck()).catch(() => undefined);
    return () => {
      dispatch(productsAIDescReset());
    };
  }, [dispatch]);

  return {
    isOffered: canUseGeneration && ['composition', 'consist', 'material'].some((key) => key in fields),
    countLeft: countUseChatgptLeft,
    isLoading,
    async ask() {
      const contents = describeContents(form, fields);
      if (!contents) {
        dialogs.alert(
          t('products.product_form.ai_alert.title'),
          t('products.product_form.ai_alert.subtitle'),
        );
        return undefined;
      }
      setLoading(true);
      const outcome = await send(productsAIDescGenerate(typeName, contents));
      setLoading(false);
      return didSucceed(outcome) ? dispatch(readDescription) : undefined;
    },
  };
}
