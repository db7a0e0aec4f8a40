import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { legacy_createStore as createStore } from 'redux';

import type { OrderProduct, OrderRecord } from '@/store/ordersNew/orderTypes';
import { ROLES } from '@/store/role/reducer';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import type { OrderSteps } from '../useOrderSteps';
import { StartDeliveryPullUp } from './StartDeliveryPullUp';

jest.mock('../orderSteps', () => ({ setOff: (_order: unknown, by: number) => ({ by }) }));

const uid = { id: 1, type: 'crm-usual' };
const metrics = {
  frame: { x: 0, y: 0, width: 320, height: 568 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const take = jest.fn();

function open(role: number, mainProducts: OrderProduct[]) {
  const order = {
    ...uid,
    mainProducts,
    additionalProducts: [{ id: 8, name: 'Delivery' }],
    postcards: [],
  };
  const store = createStore(() => ({
    ordersNew: { items: [order], updateStatus: { isFetching: false }, fetchOneStatus: { isLoading: false } },
    auth: { id: 1 },
    changes: {},
    role: { role },
  }));
  let show = (_id: string) => undefined as void;
  const Opener = () => {
    show = usePullUp().show;
    return null;
  };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <PullUp.Provider>
          <Opener />
          <StartDeliveryPullUp
            orderUID={uid}
            order={{ uid } as OrderRecord}
            steps={{ take } as never as OrderSteps}
          />
        </PullUp.Provider>
      </Provider>
    </SafeAreaProvider>,
  );
  act(() => show(PullUp.UID.START_DELIVERY_CURRENT));
}

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const isThere = (testID: string) => Boolean(screen.queryByTestId(testID));

test('everything is ticked and a way chosen before the delivery starts', () => {
  // Two lines of the same product.
  const tulips = { id: 7, name: 'Tulips', photo: '', cnt: 1 };
  open(ROLES.SHOP_DIRECTOR, [tulips, tulips]);
  press('delivery_products_0');
  expect(isThere('delivery_type_24')).toBe(false);
  press('delivery_products_2');
  expect(isThere('btn_delivery_start')).toBe(false);
  press('delivery_type_24');
  expect(isThere('btn_delivery_start')).toBe(true);
  press('delivery_products_2');
  expect(isThere('btn_delivery_start')).toBe(false);
  press('delivery_products_2');
  press('btn_delivery_start');
  expect(take).toHaveBeenLastCalledWith({ by: 24 });
});

test.each([
  [ROLES.COURIER, [11, 12, 13, 10]],
  [ROLES.SHOP_MANAGER, [21, 22, 24, 20]],
])('the ways to deliver of role %i are %j', (role, codes) => {
  open(role, []);
  press('delivery_products_0');
  const shown = screen.getAllByTestId(/^delivery_type_/).map((button) => button.props.testID);
  expect(shown).toEqual(codes.map((code) => `delivery_type_${code}`));
});
