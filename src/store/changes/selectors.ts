import type { AnyChange } from '@/store/changes/defineChange';
import type { OpenChange } from '@/store/changes/reducer';
import type { RootState } from '@/store/types';
import { getWorkplace } from '@/store/workplace/selectors';

export const idOf = (state: RootState, { name }: AnyChange, about: string | number = '') =>
  `${getWorkplace(state)} ${name} ${about}`;

export const getOpenChange = (state: RootState, change: AnyChange, about?: string | number) =>
  state.changes[idOf(state, change, about)] as OpenChange | undefined;
