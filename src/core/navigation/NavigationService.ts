import type { OpenWith, RouteName } from '@/core/navigation/routes';

/** A route that the user comes to by a notice, or that opens by itself over whatever they are at. */
export type Manner = 'notice' | 'over';

/** The part of the navigation container that the service needs; the shell hands it over. */
interface TopLevelNavigator {
  navigate(routeName: string, params?: object, manner?: Manner): void;
  goBack(key?: string): void;
  getCurrentRouteName(): string | undefined;
}

let held: TopLevelNavigator | undefined;

/** The single holder of the top-level navigator, for code outside screens. */
export const NavigationService = {
  setTopLevelNavigator(navigator: TopLevelNavigator) {
    held = navigator;
  },
  /** Opens a route wherever it lies in the route table. Does nothing before a navigator is held. */
  navigate<Name extends RouteName>(routeName: Name, ...[params]: OpenWith<Name>) {
    held?.navigate(routeName, params);
  },
  /** Opens a route that the user hasn't asked for: what they were at is there again on the way back. */
  openOver<Name extends RouteName>(routeName: Name, ...[params]: OpenWith<Name>) {
    held?.navigate(routeName, params, 'over');
  },
  /** Opens what a notice is about. The user may have begun something elsewhere, and nothing of it gets lost unasked. */
  follow<Name extends RouteName>(routeName: Name, ...[params]: OpenWith<Name>) {
    held?.navigate(routeName, params, 'notice');
  },
  /** Opens the route that an answer names. A name that no route has changes nothing. */
  navigateByName(routeName: string) {
    held?.navigate(routeName);
  },
  /** Back from the screen of that key, or from the active one. */
  goBack(key?: string) {
    held?.goBack(key);
  },
  /** The name of the screen that is shown, or false when there is none yet. */
  getCurrentRouteNameOfHighlevelRouter: (): string | false => held?.getCurrentRouteName() ?? false,
};
