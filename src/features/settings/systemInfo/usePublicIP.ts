import { useEffect, useState } from 'react';

import { sendHttp } from '@/platform/http';
import { settings } from '@/platform/settings';

const UNKNOWN = '...';

/** The address under which the internet sees this device. Nobody misses it when it can't be found out. */
export function usePublicIP(): string {
  const [ip, setIP] = useState(UNKNOWN);
  useEffect(() => {
    if (!settings.ipEcho) return undefined;
    let isOpen = true;
    sendHttp<{ ip?: string }>({ url: `${settings.ipEcho}?format=json`, method: 'get', headers: {} }).then(
      ({ data }) => {
        if (isOpen && data?.ip) setIP(data.ip);
      },
      () => undefined,
    );
    return () => {
      isOpen = false;
    };
  }, []);
  return ip;
}
