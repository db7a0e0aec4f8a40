import { expect, test as base } from '@playwright/test';
import { format } from 'node:util';

import { control } from '../marketplace/control';
import { createMarketplace } from '../marketplace/server';
import { listen } from '../e2e/listen';
import { createPhone, type Phone } from './createPhone';
import type { Platform } from './Device';
import { PhonePage } from './PhonePage';

export { control, expect };

export interface PhoneOptions {
  platform: Platform;
}

/** Takes the promises that nobody catches away from the runner, which would end its process over each. */
function takeRejections(complain: (text: string) => void) {
  const listeners = process.listeners('unhandledRejection');
  const restore = () => {
    process.removeAllListeners('unhandledRejection');
    listeners.forEach((listener) => process.on('unhandledRejection', listener));
  };
  process.removeAllListeners('unhandledRejection');
  process.on('unhandledRejection', (reason) => complain(`Not caught: ${format(reason)}`));
  return restore;
}

/**
 * A test with a phone, the same as a page to speak to, and a marketplace of its own that starts anew for each test.
 * Whatever the phone has to complain of in the end fails the test.
 */
export const test = base.extend<PhoneOptions & { phone: Phone }, { origin: string }>({
  platform: ['android', { option: true }],
  origin: [
    // The runner wants to see which fixtures this one needs: none.
    // eslint-disable-next-line no-empty-pattern
    async ({}, run) => {
      const log = console.log;
      console.log = () => undefined;
      const marketplace = await listen(createMarketplace());
      await run(marketplace.origin);
      console.log = log;
      marketplace.stop();
    },
    { scope: 'worker' },
  ],
  phone: async ({ platform, origin }, run) => {
    control({ reset: true });
    const phone = createPhone(platform, origin);
    const restore = takeRejections(phone.complain);
    await run(phone);
    phone.end();
    restore();
    expect(phone.complaints).toEqual([]);
  },
  page: async ({ phone }, run) => run(PhonePage.of(phone)),
});
