import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';

import { RootNavigatorHost } from '@/app/RootNavigatorHost';
import { device } from '@/platform/device';
import { store } from '@/store/store';

export function AppRoot() {
  return (
    <Provider store={store as never}>
      <StatusBar barStyle={device.platform === 'ios' ? 'dark-content' : 'light-content'} />
      <RootNavigatorHost />
    </Provider>
  );
}
