import type { AnyChange } from '@/store/changes/defineChange';
import type { OpenChange } from '@/store/changes/reducer';
import type { RootState } from '@/store/types';
import { getWorkplace } from '@/store/workplace/selectors';

export const matterOf = ({ name }: AnyChange, about: string | number = '') => `${name} ${about}`;

export const idOf = (state: RootState, change: AnyChange, about?: string | number) =>
  `${getWorkplace(state)} ${matterOf(change, about)}`;

export const getOpenChange = (state: RootState, change: AnyChange, about?: string | number) =>
  Object.values(state.changes).find(
    (open): open is OpenChange =>
      open.workplace === getWorkplace(state) && open.matter === matterOf(change, about),
  );
