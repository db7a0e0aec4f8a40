// A route's parameters are each screen's own; functions occur in them.
export type RouteParams = Record<string, any>;

/** The shown screen as the store keeps it. */
export interface LeafRoute {
  routeName: string;
  key?: string;
  params?: RouteParams;
}
