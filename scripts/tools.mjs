import { spawn, spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { arrangePage } from './arrangePage.mjs';
import { root } from './root.mjs';

export { root };

const quiet = {
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_UPDATE_CHECK: '1',
  EXPO_NO_DEPENDENCY_VALIDATION: '1',
  BROWSER: 'none',
};

/** Runs npm when the installed packages are missing or older than the list of what the app needs. */
export function installPackages() {
  const installed = join(root, 'node_modules/.package-lock.json');
  const wanted = join(root, 'package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(wanted).mtimeMs) return;
  console.log('Installing packages, this takes a minute…');
  const command = existsSync(installed) ? 'install' : 'ci';
  const { status } = spawnSync('npm', [command], {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
}

/** Starts a Node.js program as a process of its own, so that ending it ends all of it. */
export const startNode = (args, { env, ...options } = {}) =>
  spawn(process.execPath, args, {
    cwd: root,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, ...quiet, ...env },
    ...options,
  });

/** Runs a Node.js program to its end and returns whether it succeeded and all that it printed. */
export function runNode(args, { env, ...options } = {}) {
  return new Promise((resolve) => {
    const child = startNode(args, { ...options, env: { CI: '1', EXPO_OFFLINE: '1', ...env } });
    let output = '';
    child.stdout.on('data', (text) => (output += text));
    child.stderr.on('data', (text) => (output += text));
    child.on('close', (code) => resolve({ isOk: code === 0, output }));
  });
}

export const expo = 'node_modules/expo/bin/cli';

export const MARKETPLACE_PORT = 4010;
export const FOR_STAND_IN = { EXPO_PUBLIC_API_ORIGIN: `http://127.0.0.1:${MARKETPLACE_PORT}` };

/** A page gets its exports as plain values, in place of a function for each: a sixth less code, and quicker to read. */
const FOR_PAGES = { EXPO_UNSTABLE_LIVE_BINDINGS: 'false' };

/** Builds into `dist`, for the stand-in marketplace unless other settings are given. */
export async function exportBundle(platform, settings = FOR_STAND_IN) {
  const folder = `dist/${platform}`;
  const args = [expo, 'export', '--platform', platform, '--output-dir', folder];
  const env = platform === 'web' ? { ...FOR_PAGES, ...settings } : settings;
  const result = await runNode(args, { env });
  if (result.isOk && platform === 'web') arrangePage(join(root, folder));
  return result;
}
