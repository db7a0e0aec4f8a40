import { appConfig } from '@/core/config/appConfig';
import { device } from '@/platform/device';

/** The headers by which the server knows the app and the phone; the extra ones win. */
export const getConnectionConfig = (extraHeaders?: Record<string, string>) => ({
  headers: {
    'User-Agent': `QV ${appConfig.serverName} ${device.platform} v.${device.readableVersion}(OS${device.systemVersion})`,
    'QV-USER-SYSTEM': `${device.model} OS${device.systemVersion}`,
    ...extraHeaders,
  } as Record<string, string>,
});
