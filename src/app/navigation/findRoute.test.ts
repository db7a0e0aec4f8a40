import { findRoute, type ActiveState } from '@/app/navigation/findRoute';
import { routeTable } from '@/app/navigation/routeTable';

/** The state of a user who is on the last of the named routes. */
const stateAt = ([name, ...rest]: string[]): ActiveState => ({
  index: 0,
  routes: [{ name, ...(rest.length > 0 && { state: stateAt(rest) }) }],
});

test.each([
  ['Main/Chats/Chat', 'Order', 'Orders/Order'],
  // Several stacks have it: the shown one comes first.
  ['Main/Progress/ProgressMenu', 'Faq', 'Faq'],
  ['Main/More/Menu', 'Loading', 'NotMain/Loading'],
  ['FloristMain/Orders/OrdersList', 'ProgressMenu', undefined],
  ['CourierMain/SettingsProfile', 'OrdersList', 'CourierOrders/OrdersList'],
  ['CourierMain/CourierOrders/OrdersList', 'Chats', undefined],
  ['CourierMain/CourierOrders/OrdersList', 'Main', 'Main'],
  ['NotMain/Register/Phone', 'Code', 'Code'],
  // A new shop's first step has the orders to go back to.
  ['NotMain/Register/Code', 'RegistrationEmailRef', 'Main/Orders/RegistrationEmailRef'],
  ['NotMain/Start', 'Nowhere', undefined],
])('from %s the name %s leads to %s', (shown, name, path) => {
  expect(findRoute(routeTable, stateAt(shown.split('/')), name)?.join('/')).toBe(path);
});
