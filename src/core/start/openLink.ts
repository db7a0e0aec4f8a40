import { crashLog } from '@/core/start/crashLog';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { links } from '@/platform/links';

const FAILURE = '[ERROR] open inAppBrowser link';

const describe = (error: unknown) => (error instanceof Error && error.message) || JSON.stringify(error);

/** Opens an outside page within the app where the phone can, and in the system otherwise. It never fails. */
export async function openLink(url: string): Promise<void> {
  try {
    // Only pages can be shown there; what the system gets is looked at by `links`.
    if (/^https?:/i.test(url) && (await inAppBrowser.isAvailable())) await inAppBrowser.open(url);
    else void links.open(url);
  } catch (error) {
    crashLog.set(FAILURE, describe(error));
    crashLog.recordError(error);
  }
}
