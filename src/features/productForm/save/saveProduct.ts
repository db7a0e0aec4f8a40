import { isDeepEqual } from '@/core/store/isDeepEqual';
import { reportError } from '@/core/request/reportError';
import { tellFailure } from '@/core/request/tellFailure';
import { multipart } from '@/platform/http/multipart';
import { send } from '@/store/changes/changeActions';
import { newProduct } from '@/store/products/newProduct';
import { getProductById, isProductAiDescData } from '@/store/products/selectors';
import type { Id, PickedVideo, StoredVideo, VideoStep } from '@/store/products/types';
import type { AppThunk } from '@/store/types';

import type { FormSubject } from '../form/FormSubject';
import { productChange } from './productChange';
import { toFormParts } from './toFormParts';

interface SavedProduct {
  values: Record<string, unknown>;
  subject: FormSubject;
  /** Told the share that has gone out, from 0 to 1. */
  onProgress: (share: number) => void;
}

type Video = Partial<PickedVideo & StoredVideo> | '' | undefined;

/** A picked video follows the product; one that is gone is taken away. */
function findVideoStep(before: Video, now: Video): VideoStep {
  if (now && now.path) return { path: now.path, mime: now.mime!, size: now.size!, type: 'add' };
  return before && before.url && !(now && now.url) ? { type: 'remove' } : {};
}

const isMissing = (id?: Id) => id === undefined || id === '';

/** Whether the form makes a product that the marketplace doesn't have. */
export const isNewProduct = ({ productID, isTemporary }: FormSubject) => !productID || isTemporary;

/**
 * Sends the form: as a new product, or as changes to one that the server has. A refusal is told wherever the user is by
 * then. What was typed waits as unfinished work until the server has it.
 */
export const saveProduct =
  ({ values, subject, onProgress }: SavedProduct): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { productID, initialFormData, groups, fields: infos, work, held } = subject;
    const { type, product_type } = initialFormData;
    const isNew = isNewProduct(subject);
    if (isMissing(type)) {
      reportError({ testScreen: isNew ? 'NewCreateForm' : 'NewEditForm', range_type_id: type, productID });
      tellFailure();
      return;
    }

    const { description, generationsNumber } = isProductAiDescData(getState());
    const hasDimensions = groups.some(({ name }) => name === 'Dimensions');
    const more = { product_type, range_type_id: type, generatedDescription: description, generationsNumber };
    const toData = (sent: Record<string, unknown>) =>
      multipart([
        ...toFormParts(infos, sent, hasDimensions),
        ...Object.entries(more).map(([name, value]) => ({ name, value: String(value) })),
      ]);
    if (isNew || !productID) {
      const { name, cost } = values;
      const form = { data: toData(values), work, onProgress };
      await dispatch(send(newProduct, { ...form, name: String(name), cost: String(cost) }));
      return;
    }

    // A video may have arrived since the form opened.
    const { video } = getProductById(getState(), productID);
    const videoData = findVideoStep(video, values.video as Video);
    const wanted = Object.entries({ ...values, type }).filter(
      ([name, value]) => name !== 'video' && !isDeepEqual(value, held[name]),
    );
    const fields = Object.fromEntries(wanted);
    await dispatch(send(productChange, { toData, work, onProgress, productID, videoData, infos, fields }));
  };
