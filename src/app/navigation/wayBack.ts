/** The part of a navigation state that tells where the user is and what lies below. */
interface State {
  index?: number;
  routes: { name: string; key?: string; state?: State }[];
}

interface Place {
  tab: string;
  /** The screen that is shown. */
  key: string;
}

const activeOf = ({ routes, index }: State) => routes[index ?? routes.length - 1];

/** The shown tab and screen; nothing outside the tabs. */
function findPlace(root: State): Place | undefined {
  const tab = activeOf(root)?.state && activeOf(activeOf(root).state!);
  if (!tab) return undefined;
  const screen = tab.state ? activeOf(tab.state) : tab;
  return { tab: tab.name, key: screen.key ?? '' };
}

const holds = ({ routes }: State, key: string): boolean =>
  routes.some((route) => route.key === key || (route.state && holds(route.state, key)));

/**
 * A link may lead into another tab: from an order to the chat with its customer. Whoever goes back from there wants to
 * be at the order again, not at the first screen of the other tab.
 */
export function createWayBack() {
  /** The tab that each screen was opened from. */
  const origins = new Map<string, string>();
  let last: Place | undefined;
  let isLinkFollowed = false;

  return {
    followLink() {
      isLinkFollowed = true;
    },
    /** Takes a new state, and returns the tab to go on to, if any. */
    take(root: State): string | undefined {
      const before = last;
      last = findPlace(root);
      const wasLinkFollowed = isLinkFollowed;
      isLinkFollowed = false;
      if (!before || !last) return undefined;
      if (before.tab !== last.tab) {
        if (wasLinkFollowed) origins.set(last.key, before.tab);
        return undefined;
      }
      const origin = origins.get(before.key);
      if (!origin || holds(root, before.key)) return undefined;
      origins.delete(before.key);
      if (!wasLinkFollowed) return origin;
      // A notice has opened another one in its place.
      origins.set(last.key, origin);
      return undefined;
    },
  };
}
