import { didSucceed, getFirstError } from '@/core/request/envelope';
import type { Outcome } from '@/core/store/types';

import { tellFailure } from '@/core/request/tellFailure';

/** Says why the marketplace refused: a sheet that closes after any answer would look like a success. */
export function tellRefusal(answer?: Outcome) {
  if (answer && !didSucceed(answer)) tellFailure(getFirstError({ payload: answer.value })?.msg);
}
