import { NAVIGATION } from '@/core/store/actionTypes';
import { createReducer } from '@/core/store/reducerToolkit';
import type { LeafRoute } from '@/core/navigation/routes';
import { ofPhone } from '@/core/store/slice';

/** The shown screen. Before the first report the name matches no route. */
const reducer = createReducer<LeafRoute>(
  { routeName: 'LOADING' },
  { [NAVIGATION]: (_state, action) => action.payload as LeafRoute },
);

export const navigation = ofPhone(reducer);
