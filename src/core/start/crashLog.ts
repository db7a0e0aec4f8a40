import { device } from '@/platform/device';
import { FB_SERVICES } from '@/platform/services';

/** Lines, attributes and the user of the crash reporter. */
export const crashLog = {
  /** Writes a line a moment later; nothing on emulators. */
  log(text: string) {
    device.isEmulator().then((isEmulator) => {
      if (!isEmulator) FB_SERVICES.crashlytics.log(text);
    });
  },
  logNotification(kind: string, orderID: number | string = 0) {
    crashLog.log(orderID === 0 ? `Получен пуш: ${kind}` : `Получен пуш по заказу: ${kind} #${orderID}`);
  },
  logNavigation(routeName: string) {
    crashLog.log(`Переход на экран: ${routeName}`);
  },
  set(key: string, value: unknown) {
    FB_SERVICES.crashlytics.setAttribute(String(key), String(value));
  },
  setUser(id: string | number) {
    FB_SERVICES.analytics.setUserId(String(id));
    FB_SERVICES.crashlytics.setUserId(String(id));
  },
  /** Records an error that the app got over. */
  recordError(error: unknown, name?: string) {
    FB_SERVICES.crashlytics.recordError(error instanceof Error ? error : new Error(String(error)), name);
  },
};
