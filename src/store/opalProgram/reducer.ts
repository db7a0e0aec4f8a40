import { createReducer } from '@/core/reducerToolkit';

export type OpalProgramState = Record<string, unknown>;

export const opalProgram = createReducer<OpalProgramState>({}, {});
