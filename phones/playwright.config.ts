import { defineConfig } from '@playwright/test';

import type { PhoneOptions } from './test';

/** Each test runs on both phones. None needs a browser. */
export default defineConfig<PhoneOptions>({
  testDir: '.',
  fullyParallel: true,
  workers: 4,
  forbidOnly: !!process.env.CI,
  retries: 2,
  // Some walk through dozens of screens, beside the builds for the phones.
  timeout: 180_000,
  expect: { timeout: 20_000 },
  reporter: process.env.PHONES_REPORT
    ? [['list'], ['json', { outputFile: process.env.PHONES_REPORT }]]
    : 'list',
  projects: [
    { name: 'Android', use: { platform: 'android' } },
    { name: 'iOS', use: { platform: 'ios' } },
  ],
});
