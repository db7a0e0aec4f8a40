import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';

import { RootNavigatorHost } from '@/app/RootNavigatorHost';
import { store } from '@/store/store';

export function AppRoot() {
  return (
    <Provider store={store as never}>
      {/* Android, too, draws the app below its bar, which is white there. */}
      <StatusBar barStyle="dark-content" />
      <RootNavigatorHost />
    </Provider>
  );
}
