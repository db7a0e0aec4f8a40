import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { AttributionStarter } from '@/app/attribution/AttributionStarter';
import { BackButtonHandler, RootNavigation } from '@/app/navigation/RootNavigation';
import { DeprecatedVersionOverlay } from '@/app/overlays/DeprecatedVersionOverlay';
import { OfflineOverlay } from '@/app/overlays/OfflineOverlay';
import { OrdersLimitBanner } from '@/app/overlays/OrdersLimitBanner';
import { GeoPermissionWatcher, NotifPermissionWatcher } from '@/app/PermissionWatchers';
import { SessionRouter } from '@/app/SessionRouter';
import { BgTracking } from '@/app/tracking/BgTracking';
import { useLaterParts } from '@/app/useLaterParts';
import { settings } from '@/platform/settings';
import { store } from '@/store/store';
import { AfterStart } from '@/ui/states/AfterStart';
import { Boundary } from '@/ui/states/Boundary';
import { FailedScreen } from '@/ui/states/FailedScreen';
import { DialogLayer } from '@/ui/windows/DialogLayer';
import { KeyboardProvider } from '@/ui/screens/KeyboardProvider';
import { PhoneColumn } from '@/ui/screens/PhoneColumn';
import { PullUp } from '@/ui/windows/PullUp';
import { colors, screen } from '@/ui/theme/theme';
import { WindowLayer } from '@/ui/windows/WindowLayer';

const nothing = () => null;

/** A browser tells its insets only once something is drawn. */
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...screen },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** The screens, and what lies over all of them or works behind them. */
export function RootNavigatorHost() {
  const { DevOverlayButton, followStore } = useLaterParts() ?? {};
  useEffect(() => followStore?.(store), [followStore]);
  return (
    <View style={styles.window}>
      <SafeAreaProvider initialMetrics={metrics}>
        <KeyboardProvider>
          <PhoneColumn style={styles.app}>
            <PullUp.Provider>
              <BackButtonHandler />
              <Boundary renderFailure={(retry) => <FailedScreen onRetry={retry} />}>
                <RootNavigation />
              </Boundary>
              <SessionRouter />
              <Boundary renderFailure={nothing}>
                <OrdersLimitBanner />
              </Boundary>
              <AfterStart>
                <GeoPermissionWatcher />
                <NotifPermissionWatcher />
                <BgTracking />
                <AttributionStarter />
              </AfterStart>
              <DeprecatedVersionOverlay />
              <OfflineOverlay />
              {settings.showLogger && DevOverlayButton && <DevOverlayButton />}
              <WindowLayer />
              <DialogLayer />
            </PullUp.Provider>
          </PhoneColumn>
        </KeyboardProvider>
      </SafeAreaProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: colors.light },
  app: { backgroundColor: colors.white },
});
