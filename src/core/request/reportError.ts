import { envConfig } from '@/core/config/envConfig';
import { encodeForm } from '@/core/request/encodeForm';
import { getConnectionConfig } from '@/core/request/getConnectionConfig';
import { toSecretFreeJSON } from '@/core/request/redact';
import { device } from '@/platform/device';
import { sendHttp } from '@/platform/http';

/** Tells the server of an error. Always to the built-in address, unsigned; nobody waits for the answer. */
export async function reportError(error: unknown): Promise<void> {
  const meta = {
    device: `DI Devava ${device.platform} v.${device.readableVersion}`,
    isSimulator: envConfig.isEmulator ? 1 : 0,
  };
  await sendHttp({
    url: `${envConfig.API.URL}misc/reportError/`,
    method: 'post',
    headers: getConnectionConfig({ 'Content-Type': 'application/x-www-form-urlencoded' }).headers,
    data: encodeForm({ msg: toSecretFreeJSON({ msg: { error, meta } }, 4) }),
  }).catch(() => undefined);
}
