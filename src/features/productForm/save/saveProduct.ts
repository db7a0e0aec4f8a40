import { didSucceed, isAnswered } from '@/core/request/envelope';
import { reportError } from '@/core/request/reportError';
import { tellFailure } from '@/core/request/tellFailure';
import { t } from '@/core/texts/i18n';
import type { Outcome } from '@/core/store/types';
import { dialogs } from '@/platform/dialogs';
import { multipart, type MultipartPart } from '@/platform/http/multipart';
import * as draftFiles from '@/store/productDrafts/draftFiles';
import { editTemporary, removeTemporary } from '@/store/products/productFormActions';
import { productCreation } from '@/store/products/productRequests';
import { newCreateProduct, newUpdateProduct } from '@/store/products/productSavingActions';
import {
  getNewProductsFormServerErrors,
  getProductById,
  isProductAiDescData,
} from '@/store/products/selectors';
import type { Id, PickedVideo, StoredVideo, UnheardCreation, VideoStep } from '@/store/products/types';
import * as unheardCreation from '@/store/products/unheardCreation';
import type { AppThunk } from '@/store/types';

import type { FormSubject } from '../form/FormSubject';
import { keepAsDraft } from './keepAsDraft';
import { toFormParts } from './toFormParts';

interface SavedProduct {
  values: Record<string, unknown>;
  subject: FormSubject;
  /** Told the share that has gone out, from 0 to 1. */
  onProgress: (share: number) => void;
  /** Whether the form is still there, with all that was typed. */
  isOpen: () => boolean;
  /** Keeps between two tries of the same form what the first one may have created. */
  sent: { unheard?: UnheardCreation };
}

type Video = Partial<PickedVideo & StoredVideo> | '' | undefined;

/** A picked video follows the product; one that is gone is taken away. */
function findVideoStep(before: Video, now: Video): VideoStep {
  if (now && now.path) return { path: now.path, mime: now.mime!, size: now.size!, type: 'add' };
  return before && before.url && !(now && now.url) ? { type: 'remove' } : {};
}

const isMissing = (id?: Id) => id === undefined || id === '';

/**
 * Sends the form: as a new product, or as changes to one that the server has. A refusal is told wherever the user is by
 * then; when that is no longer the form, what was typed stays as a draft.
 */
export const saveProduct =
  ({ values, subject, onProgress, isOpen, sent }: SavedProduct): AppThunk<Promise<Outcome | undefined>> =>
  async (dispatch, getState) => {
    const { productID, isTemporary, initialFormData, groups, fields } = subject;
    const { type, product_type, id, isReal } = initialFormData;
    const isNew = !productID || (isTemporary && !isReal);
    if (isMissing(type) || (!isNew && !id)) {
      reportError({ testScreen: isNew ? 'NewCreateForm' : 'NewEditForm', range_type_id: type, productID });
      tellFailure();
      return undefined;
    }

    // A video may have arrived since the form opened.
    const { video } = isNew || isTemporary ? initialFormData : getProductById(getState(), id);
    const { description, generationsNumber } = isProductAiDescData(getState());
    const hasDimensions = groups.some(({ name }) => name === 'Dimensions');
    const more = { product_type, range_type_id: type, generatedDescription: description, generationsNumber };
    const parts: MultipartPart[] = [
      ...toFormParts(fields, values, hasDimensions),
      ...Object.entries(more).map(([name, value]) => ({ name, value: String(value) })),
    ];
    // Until the server has it, it waits as a draft: a phone may end the app while the photos go out.
    const draft = dispatch(keepAsDraft(values, subject, sent.unheard));
    const note = (unheard?: UnheardCreation) => {
      sent.unheard = unheard;
      dispatch(editTemporary(draft, { unheard }));
    };
    const form = {
      data: multipart(parts),
      temporaryId: draft,
      videoData: findVideoStep(video, values.video as Video),
      onProgress,
    };

    let outcome: Outcome | undefined;
    try {
      const created = sent.unheard && (await dispatch(unheardCreation.find(sent.unheard)));
      if (created) {
        note({ ...sent.unheard!, id: created.data.result });
        // What was typed may have been changed since then.
        await dispatch(productCreation.during(Promise.resolve(created)));
        outcome = await dispatch(newUpdateProduct({ ...form, productID: created.data.result }));
      } else if (isNew) {
        let isOver = false;
        const watching = dispatch(unheardCreation.watch(values)).then((unheard) => isOver || note(unheard));
        try {
          outcome = await dispatch(newCreateProduct(form));
        } finally {
          isOver = isAnswered(outcome);
          if (isOver) note();
          else await watching;
        }
      } else {
        outcome = await dispatch(newUpdateProduct({ ...form, productID: id as Id }));
      }
      if (outcome && !didSucceed(outcome)) {
        const reason = getNewProductsFormServerErrors(getState());
        dialogs.alert(t('product.backendError'), reason || t('common.was_error_chat_support'));
      }
      return outcome;
    } finally {
      if (isOpen() && !isTemporary) dispatch(removeTemporary(draft));
      else dispatch(draftFiles.keep(draft)).catch(() => undefined);
    }
  };
