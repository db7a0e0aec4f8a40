import { combineReducers } from '@/core/store/combineReducers';
import { createFetchingReducer, createReducer, on } from '@/core/store/reducerToolkit';
import { opalProgramPage, type OpalProgram } from '@/store/opalProgram/fetchOpalProgramData';

export const opalProgram = combineReducers({
  fetchStatus: createFetchingReducer(opalProgramPage),
  details: createReducer<OpalProgram>(
    { title: '', desc: '', link: '', link_survey: '' },
    on(opalProgramPage, (_state, page) => page),
  ),
});
