import { NAVIGATION } from '@/core/actionTypes';
import { createReducer } from '@/core/reducerToolkit';
import type { LeafRoute } from '@/core/routeTypes';

/** The shown screen. Before the first report the name matches no route. */
export const navigation = createReducer<LeafRoute>(
  { routeName: 'LOADING' },
  { [NAVIGATION]: (_state, action) => action.payload as LeafRoute },
);
