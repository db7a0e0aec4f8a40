import { needFile } from '@/core/start/needFile';

/** The scripts that the page names hold what the screens share. */
async function untilPageIsRead() {
  const [page] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  if (page?.domContentLoadedEventStart || document.readyState === 'complete') return;
  await new Promise((resolve) => {
    document.addEventListener('DOMContentLoaded', resolve, { once: true });
    // Where the browser keeps no such entry, that moment may be over.
    window.addEventListener('load', resolve, { once: true });
  });
}

/** So long the page stays empty for answers that would change all that it shows, in milliseconds. */
const PATIENCE = 100;

/** Brings the screens and draws them, with the first answers where these are quick. */
export async function loadApp(answers: Promise<void>) {
  await untilPageIsRead();
  const { registerApp } = await needFile(() => import('@/app/registerApp'));
  await Promise.race([answers, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
  registerApp();
}
