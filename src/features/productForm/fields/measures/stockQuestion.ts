import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';

import type { FormState } from '../../form/createFormState';

interface Question {
  isAsked: boolean;
  /** What goes on after the answer. */
  then?: () => void;
}

/** Of the forms in which a number of pieces was typed that nobody has been asked about, or is being asked. */
const questions = new WeakMap<FormState, Question>();

/** A number of pieces was typed: it is asked about before anything is done with it, and once. */
export const beginStock = (form: FormState) => void questions.set(form, { isAsked: false });

/**
 * Several pieces of a bouquet are rare: most mean that they can make that many. Asks when the field is left or, since a
 * phone may leave the finger's place in it, when the form is sent.
 */
export function settleStock(form: FormState, then?: () => void) {
  const question = questions.get(form);
  if (question?.isAsked) {
    question.then = then ?? question.then;
    return;
  }
  const { availability_count: count } = form.get().fields;
  if (!question || !(Number(count.value) > 1)) {
    questions.delete(form);
    then?.();
    return;
  }
  Object.assign(question, { isAsked: true, then });
  const end = () => questions.delete(form);
  const goOn = () => {
    end();
    question.then?.();
  };
  const beOne = () => {
    count.setValue('1');
    goOn();
  };
  const value = String(count.value);
  const buttons = [
    { text: t('common.yes'), onPress: goOn },
    { text: t('common.no'), onPress: beOne },
  ];
  dialogs.alert(undefined, t('product.availabilityCountConfirm', { value }), buttons, { onDismiss: end });
}
