import type { Route } from '@/app/navigation/routeTable';

/** The part of a navigation state that tells where the user is. */
export interface ActiveState {
  index?: number;
  routes: { name: string; state?: ActiveState }[];
}

const TAB_ROOTS = ['Main', 'FloristMain', 'CourierMain'];

/** The names from below the route down to the first route of the name, or nothing. */
function pathBelow(route: Route, name: string): string[] | undefined {
  for (const child of route.routes ?? []) {
    if (child.name === name) return [name];
    const path = pathBelow(child, name);
    if (path) return [child.name, ...path];
  }
}

function activeNavigators(table: Route, state?: ActiveState): Route[] {
  const active = state?.routes[state.index ?? 0];
  const route = table.routes?.find(
    ({ name }) => name === (active?.name ?? table.initial ?? table.routes?.[0].name),
  );
  return route?.routes ? [...activeNavigators(route, active?.state), table] : [table];
}

/**
 * Finds a route by name, as the user would expect it: the innermost navigator on the way to the shown screen that
 * knows the name, directly or further down, has it. Returns the names from that navigator's child to the route.
 *
 * From one user's tab bar the name of a screen never leads into another one: a courier has no business on the
 * officers' screens. A root is opened by its own name.
 */
export function findRoute(table: Route, state: ActiveState | undefined, name: string): string[] | undefined {
  const navigators = activeNavigators(table, state);
  for (const navigator of navigators) {
    const path = pathBelow(navigator, name);
    const isTabRootShown = TAB_ROOTS.includes(state?.routes[state.index ?? 0]?.name ?? '');
    const entersOtherTabs = navigator === table && path && path.length > 1 && TAB_ROOTS.includes(path[0]);
    if (path && !(entersOtherTabs && isTabRootShown)) return path;
  }
}
