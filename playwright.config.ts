import { defineConfig } from '@playwright/test';

import { prepareBrowser } from './e2e/browser';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: '100%',
  forbidOnly: !!process.env.CI,
  // The browser itself breaks down now and then on a busy machine.
  retries: 2,
  timeout: 45_000,
  expect: { timeout: 10_000 },
  reporter: process.env.JOURNEYS_REPORT
    ? [['list'], ['json', { outputFile: process.env.JOURNEYS_REPORT }]]
    : 'list',
  use: {
    viewport: { width: 390, height: 844 },
    actionTimeout: 10_000,
    hasTouch: true,
    locale: 'en-US',
    timezoneId: 'Europe/Madrid',
    testIdAttribute: 'data-testid',
    screenshot: 'only-on-failure',
    launchOptions: prepareBrowser(),
  },
});
