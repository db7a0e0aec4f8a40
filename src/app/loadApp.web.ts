import { needFile } from '@/core/start/needFile';

declare global {
  interface Window {
    /** The scripts that hold what the screens share, where a build keeps these apart. */
    pageScripts?: Promise<unknown>;
  }
}

/** So long the page stays empty for answers that would change all that it shows, in milliseconds. */
const PATIENCE = 100;

/** Brings the screens and draws them, with the first answers where these are quick. */
export async function loadApp(answers: Promise<void>) {
  await window.pageScripts;
  const { registerApp } = await needFile(() => import('@/app/registerApp'));
  await Promise.race([answers, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
  registerApp();
}
