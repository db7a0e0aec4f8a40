import {
  StackActions,
  type CommonNavigationAction,
  type ParamListBase,
  type Router,
  type StackActionType,
  type StackNavigationState,
} from '@react-navigation/native';

type StackState = StackNavigationState<ParamListBase>;
type StackRouter = Router<StackState, CommonNavigationAction | StackActionType>;

/** What a screen is about, so far as one screen of a route differs from another. */
function subjectOf(params: object = {}): string {
  const { orderUID, id, productID } = params as {
    orderUID?: { id?: unknown };
    id?: unknown;
    productID?: unknown;
  };
  return String(orderUID?.id ?? id ?? productID ?? '');
}

/**
 * What a stack does when a route is opened by name that it shows already. The screen about the same thing is gone back
 * to and keeps what it has set among its parameters. About another thing there is a new screen, which begins with its
 * own: in the place of the shown one, or over those that lie between.
 */
export const revisit = (original: StackRouter): Pick<StackRouter, 'getStateForAction'> => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const { name, params } = action.payload;
    const isOpen = state.routes.some((route) => route.name === name);
    if (!isOpen) return original.getStateForAction(state, action, options);

    const same = state.routes.findLastIndex(
      (route) => route.name === name && subjectOf(route.params) === subjectOf(params),
    );
    if (same >= 0) {
      const upToIt = { ...state, index: same, routes: state.routes.slice(0, same + 1) };
      return original.getStateForAction(upToIt, action, options);
    }
    const isShown = state.routes[state.index].name === name;
    const open = isShown ? StackActions.replace : StackActions.push;
    return original.getStateForAction(state, open(name, params), options);
  },
});
