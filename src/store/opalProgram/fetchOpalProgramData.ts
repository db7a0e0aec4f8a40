import { OPAL_PROGRAM_FETCH } from '@/core/store/actionTypes';
import type { RequestAction } from '@/core/store/types';
import type { OpalProgram } from '@/store/opalProgram/reducer';

export const fetchOpalProgramData = (): RequestAction<OpalProgram> => ({
  type: OPAL_PROGRAM_FETCH,
  payload: { endpoint: 'progress/opalProgram/' },
});
