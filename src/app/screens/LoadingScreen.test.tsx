import { render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { LoadingScreen } from '@/app/screens/LoadingScreen';
import * as sessionActions from '@/store/auth/sessionActions';
import { isAPIConfigReady } from '@/store/setting/selectors';
import { marketplace } from '@/test/marketplace';
import { openShop } from '@/test/openShop';

const mockReplace = jest.fn();

jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));
jest.mock('@/core/navigation/useAppNavigation', () => ({
  useAppNavigation: () => ({ replace: mockReplace }),
}));

beforeAll(marketplace.start);
afterAll(marketplace.stop);

test('a start goes on when somebody else was checking the session as it became ready', async () => {
  const store = await openShop();
  const endpoint = 'manager/checkAccess/';
  await marketplace.control({ next: { endpoint, hold: true, refuse: { code: 10 } } });
  const check = store.dispatch(sessionActions.check());
  render(
    <Provider store={store as never}>
      <LoadingScreen />
    </Provider>,
  );
  await waitFor(() => expect(isAPIConfigReady(store.getState())).toBe(true));
  expect(mockReplace).not.toHaveBeenCalled();
  const released = marketplace.control({ release: endpoint });
  await waitFor(() => expect(mockReplace).toHaveBeenCalledWith('InitialBanner'));
  await Promise.all([released, check]);
});
