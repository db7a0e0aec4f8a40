// First, as React looks for it when it starts.
import { takeRedrawnRows } from './watchRows';

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { AppRegistry, Text } from 'react-native';
import { Provider } from 'react-redux';

import { ORDERS_FETCH_ALL } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import { withTextTables } from '@/core/texts/textTables';
import { CARD_HEIGHT } from '@/features/orders/card/OrderCard';
import { OrderCardContainer } from '@/features/orders/card/OrderCardContainer';
import { OrdersListHeader } from '@/features/orders/header/OrdersListHeader';
import type { OrderRowProps } from '@/features/orders/list/OrderRowProps';
import { OrdersListContainer } from '@/features/orders/list/OrdersListContainer';
import { createAppStore } from '@/store/createAppStore';
import type { RawOrder } from '@/store/ordersNew/orderTypes';
import { sliceReducers } from '@/store/sliceReducers';

export type RowKind = 'cards' | 'plain';

const PlainRow = ({ order, testID }: OrderRowProps) => (
  <Text testID={testID} style={{ height: CARD_HEIGHT }}>
    {order.id}
  </Text>
);

const ROWS: Record<RowKind, ComponentType<OrderRowProps>> = { cards: OrderCardContainer, plain: PlainRow };

const store = createAppStore(sliceReducers);
const Stack = createNativeStackNavigator();

/** Shows the orders list of the app, or the same list with rows of plain text. */
function showOrders(kind: RowKind) {
  const List = () => (
    <OrdersListContainer
      RowComponent={ROWS[kind]}
      HeaderComponent={OrdersListHeader}
      rowHeight={CARD_HEIGHT}
    />
  );
  const App = () => (
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="OrdersList" component={List} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
  AppRegistry.registerComponent('list', () => App);
  withTextTables(() => AppRegistry.runApplication('list', { rootTag: document.getElementById('root') }));
}

/** Takes the orders once more, as a refresh does; the order at an index is done since. Tells which rows it redrew. */
async function refreshOrders(changed: number) {
  const answer = (await (await fetch('/api2/order/')).json()) as { result: { items: RawOrder[] } };
  if (changed >= 0) answer.result.items[changed].status = 3;
  takeRedrawnRows();
  store.dispatch({
    type: fulfilled(ORDERS_FETCH_ALL),
    payload: { data: answer, config: {} },
    meta: { page: 1 },
  });
  await new Promise((resolve) => setTimeout(resolve, 300));
  return takeRedrawnRows();
}

const FRAME = 1000 / 60;
const STEP = 60;

/** Scrolls on with each frame, as a fast finger does, and counts the frames that came too late to be seen. */
function scrollOrders(frames: number) {
  const scroller = Array.from(document.querySelectorAll('div')).find(
    (box) => getComputedStyle(box).overflowY === 'auto' && box.scrollHeight > 10 * box.clientHeight,
  );
  if (!scroller) throw new Error('There is no long list');
  return new Promise<number>((resolve) => {
    let dropped = 0;
    let shown = 0;
    let last = performance.now();
    const next = (now: number) => {
      dropped += Math.max(0, Math.round((now - last) / FRAME) - 1);
      last = now;
      scroller.scrollTop += STEP;
      shown += 1;
      if (shown < frames) requestAnimationFrame(next);
      else resolve(dropped);
    };
    requestAnimationFrame(next);
  });
}

const tools = { showOrders, refreshOrders, scrollOrders };
export type ListPage = typeof tools;

Object.assign(globalThis, tools);
