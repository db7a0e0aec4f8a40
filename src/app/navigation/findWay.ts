import { CommonActions, StackActions, type NavigationAction } from '@react-navigation/native';

import { findRoute } from '@/app/navigation/findRoute';
import type { Route } from '@/app/navigation/routeTable';

/** An open navigator, or what the container knows of one that it hasn't shown yet. */
export interface OpenState {
  key?: string;
  index?: number;
  routes: OpenRoute[];
}

interface OpenRoute {
  name: string;
  key?: string;
  params?: object;
  state?: OpenState;
}

/** What a screen is about, so far as one screen of a route differs from another. */
function subjectOf(params: object = {}): string {
  const { orderUID, id, productID } = params as {
    orderUID?: { id?: unknown };
    id?: unknown;
    productID?: unknown;
  };
  return String(orderUID?.id ?? id ?? productID ?? '');
}

const shownOf = ({ routes, index }: OpenState) => routes[index ?? routes.length - 1];

/** Parameters that lead through nested navigators down to the route. */
function nest([name, ...rest]: string[], params?: object): { name: string; params?: object } {
  if (rest.length === 0) return { name, params };
  const inner = nest(rest, params);
  // The first screen of a stack that is opened further in lies below, to go back to.
  return {
    name,
    params: { screen: inner.name, params: inner.params, initial: false, merge: true, pop: true },
  };
}

function open(path: string[], params?: object): NavigationAction {
  const target = nest(path, params);
  return CommonActions.navigate(target.name, target.params, { merge: true, pop: true });
}

/** In the place of what the navigator shows, whichever screen passes the action on. */
function replaceIn(state: OpenState, path: string[], params?: object): NavigationAction {
  const target = nest(path, params);
  const action = StackActions.replace(target.name, target.params);
  return { ...action, target: state.key, source: shownOf(state).key };
}

/** The open navigator that holds the last route of a path, which begins in one on the way to the shown screen. */
function findHolder(root: OpenState, path: string[]): OpenState | undefined {
  const shown: OpenState[] = [];
  for (let state: OpenState | undefined = root; state; state = shownOf(state).state) shown.unshift(state);
  const start =
    path.length > 1 ? shown.find(({ routes }) => routes.some(({ name }) => name === path[0])) : shown[0];
  return path
    .slice(0, -1)
    .reduce<OpenState | undefined>(
      (state, name) => state?.routes.find((route) => route.name === name)?.state,
      start,
    );
}

/** Back to an open screen, which keeps what it has set among its parameters. */
function goBackIn(state: OpenState, place: number, params?: object): NavigationAction {
  const meant = state.routes[place];
  const routes = [...state.routes.slice(0, place), { ...meant, params: { ...meant.params, ...params } }];
  return { ...CommonActions.reset({ ...state, index: place, routes } as never), target: state.key };
}

/**
 * The actions that open a route by name, wherever it lies. The toolkit tells the screens of a stack apart by their
 * names, and two orders or chats have the same one. It could tell them by an id, but would then never open a chat over
 * itself, as the help does. So these ways are our own:
 *
 * - another user's tabs, or the login, take the place of everything that was open;
 * - a screen about the same thing that is open is gone back to, also below one about another thing;
 * - a screen about another thing takes the place of the shown one of its route, or lies over those that lie between:
 *   back from the second of two orders that notices have opened leads to the list, not through all of them.
 *
 * With `isOver`, whatever is open stays below.
 */
export function findWay(
  table: Route,
  root: OpenState,
  name: string,
  params?: object,
  isOver = false,
): NavigationAction[] {
  const path = findRoute(table, root, name);
  if (!path) return [];
  const isRoot = table.routes?.some((route) => route.name === path[0]);
  if (isRoot && shownOf(root).name !== path[0]) return [replaceIn(root, path, params)];

  const stack = findHolder(root, path);
  const latest = stack?.routes.findLast((route) => route.name === name);
  const isMeant = (route: OpenRoute) => route.name === name && subjectOf(route.params) === subjectOf(params);
  if (!stack || !latest || (isMeant(latest) && !isOver)) return [open(path, params)];

  const place = stack.routes.findLastIndex(isMeant);
  const isShown = place === stack.routes.length - 1;
  const way = path.slice(0, -1);
  const last =
    place >= 0 && (isShown || !isOver)
      ? goBackIn(stack, place, params)
      : shownOf(stack) === latest && !isOver
        ? replaceIn(stack, [name], params)
        : { ...StackActions.push(name, params), target: stack.key };
  return [...(way.length > 0 ? [open(way)] : []), last];
}

/** The open screens that `findWay` would take away, except over them. */
export function findLost(table: Route, root: OpenState, name: string, params?: object): OpenRoute[] {
  const path = findRoute(table, root, name);
  const stack = path && findHolder(root, path);
  if (!stack) return [];
  const place = stack.routes.findLastIndex(
    (route) => route.name === name && subjectOf(route.params) === subjectOf(params),
  );
  if (place >= 0) return stack.routes.slice(place + 1);
  return shownOf(stack).name === name ? [shownOf(stack)] : [];
}
