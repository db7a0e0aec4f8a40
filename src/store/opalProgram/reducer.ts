import { combineReducers } from '@/core/store/combineReducers';
import { createFetchingReducer, createReducer, on } from '@/core/store/reducerToolkit';
import { ofBranch } from '@/core/store/slice';
import { opalProgramPage, type OpalProgram } from '@/store/opalProgram/fetchOpalProgramData';

const reducer = combineReducers({
  fetchStatus: createFetchingReducer(opalProgramPage),
  details: createReducer<OpalProgram>(
    { title: '', desc: '', link: '', link_survey: '' },
    on(opalProgramPage, (_state, page) => page),
  ),
});

export const opalProgram = ofBranch(reducer);
