import type { registerApp } from '@/app/registerApp';

/** Brings the screens and draws them. On a phone they are at hand. */
export function loadApp(_answers: Promise<void>) {
  (require('@/app/registerApp') as { registerApp: typeof registerApp }).registerApp();
}
