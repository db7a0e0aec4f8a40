import { NAVIGATION } from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';
import type { LeafRoute } from '@/core/navigation/routes';

/** The shown screen. Before the first report the name matches no route. */
export const navigation = createReducer<LeafRoute>(
  { routeName: 'LOADING' },
  { [NAVIGATION]: (_state, action) => action.payload as LeafRoute },
);
