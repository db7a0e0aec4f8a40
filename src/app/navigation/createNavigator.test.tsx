import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { createNavigator } from './createNavigator';
import { getScreen } from './getScreen';
import type { Route } from './routeTable';

jest.mock('./getScreen');

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const tab = (name: Route['name'], first: Route['name']): Route => ({
  name,
  kind: 'stack',
  header: 'own',
  routes: [{ name: first, screen: first } as Route],
});

test('a tab whose first screen breaks leaves the other tabs, and is drawn anew when asked', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  let isBroken = true;
  const OrdersList = () => {
    if (isBroken) throw new Error('odd data');
    return <Text>The orders</Text>;
  };
  const ProductsList = () => <Text>The items</Text>;
  jest.mocked(getScreen).mockImplementation((name) => (name === 'OrdersList' ? OrdersList : ProductsList));
  const Tabs = createNavigator({
    name: 'Main',
    kind: 'tabs',
    routes: [tab('Orders', 'OrdersList'), tab('ProductsCommon', 'ProductsList')],
  });
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <NavigationContainer>
        <Tabs />
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  fireEvent.press(screen.getByTestId('tab_ProductsCommon'));
  expect(screen.getByText('The items')).toBeTruthy();

  fireEvent.press(screen.getByTestId('tab_Orders'));
  isBroken = false;
  fireEvent.press(screen.getByTestId('btn_load_retry'));
  expect(screen.getByText('The orders')).toBeTruthy();
});
