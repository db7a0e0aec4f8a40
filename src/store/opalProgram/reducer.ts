import { combineReducers } from 'redux';

import { OPAL_PROGRAM_FETCH } from '@/core/store/actionTypes';
import { createFetchingReducer, createReducer, fulfilled } from '@/core/store/reducerToolkit';
import { getResult } from '@/core/request/envelope';

/** The page of the partner programme. */
export interface OpalProgram {
  title: string;
  desc: string;
  link: string;
  link_survey: string;
}

export const opalProgram = combineReducers({
  fetchStatus: createFetchingReducer(OPAL_PROGRAM_FETCH),
  details: createReducer<OpalProgram>(
    { title: '', desc: '', link: '', link_survey: '' },
    { [fulfilled(OPAL_PROGRAM_FETCH)]: (state, action) => getResult<OpalProgram>(action) ?? state },
  ),
});
