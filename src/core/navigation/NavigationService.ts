import type { OpenWith, RouteName } from '@/core/navigation/routes';

/** The part of the navigation container that the service needs; the shell hands it over. */
interface TopLevelNavigator {
  navigate(routeName: string, params?: object): void;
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
