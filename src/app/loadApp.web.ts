import { needFile } from '@/core/start/needFile';

/** The scripts that the page names hold what the screens share. */
async function untilPageIsRead() {
  const [page] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  if (page?.domContentLoadedEventStart) return;
  await new Promise((resolve) => document.addEventListener('DOMContentLoaded', resolve, { once: true }));
}

/** Brings the screens and draws them. */
export async function loadApp() {
  await untilPageIsRead();
  const { registerApp } = await needFile(() => import('@/app/registerApp'));
  registerApp();
}
