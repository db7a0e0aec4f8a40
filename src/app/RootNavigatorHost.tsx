import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AttributionStarter } from '@/app/attribution/AttributionStarter';
import { DevOverlayButton } from '@/app/developer/DevOverlayButton';
import { KeyboardBar } from '@/app/KeyboardBar';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { DeprecatedVersionOverlay } from '@/app/overlays/DeprecatedVersionOverlay';
import { OfflineOverlay } from '@/app/overlays/OfflineOverlay';
import { OrdersLimitBanner } from '@/app/overlays/OrdersLimitBanner';
import { GeoPermissionWatcher, NotifPermissionWatcher } from '@/app/PermissionWatchers';
import { PushHandler } from '@/app/push/PushHandler';
import { SessionRouter } from '@/app/SessionRouter';
import { BgTracking } from '@/app/tracking/BgTracking';
import { settings } from '@/platform/settings';
import { DialogLayer } from '@/ui/DialogLayer';
import { PhoneColumn } from '@/ui/PhoneColumn';
import { PullUp } from '@/ui/PullUp';
import { colors } from '@/ui/theme';
import { WindowLayer } from '@/ui/WindowLayer';

/** The screens, and what lies over all of them or works behind them. */
export function RootNavigatorHost() {
  return (
    <View style={styles.window}>
      <SafeAreaProvider>
        <PhoneColumn style={styles.app}>
          <PullUp.Provider>
            <RootNavigation />
            <SessionRouter />
            <PushHandler />
            <GeoPermissionWatcher />
            <NotifPermissionWatcher />
            <BgTracking />
            <OrdersLimitBanner />
            <DeprecatedVersionOverlay />
            <OfflineOverlay />
            <AttributionStarter />
            <KeyboardBar />
            {settings.showLogger && <DevOverlayButton />}
            <WindowLayer />
            <DialogLayer />
          </PullUp.Provider>
        </PhoneColumn>
      </SafeAreaProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: colors.light },
  app: { backgroundColor: colors.white },
});
