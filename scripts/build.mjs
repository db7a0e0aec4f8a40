import { readdirSync } from 'node:fs';

import { exportBundle, installPackages, root } from './tools.mjs';

installPackages();

/** Whoever gives any setting means a marketplace of their own; without one the stand-in is meant. */
const hasSettings =
  Object.keys(process.env).some((name) => name.startsWith('EXPO_PUBLIC_')) ||
  readdirSync(root).some((name) => name.startsWith('.env') && name !== '.env.example');

const platforms = ['web', 'android', 'ios'];
const results = await Promise.all(
  platforms.map((platform) => exportBundle(platform, hasSettings ? {} : undefined)),
);

results.forEach(({ isOk, output }, index) => {
  const folder = `dist/${platforms[index]}`;
  console.log(isOk ? `Built ${folder}` : `${output}\nCould not build ${folder}`);
});
process.exitCode = results.every(({ isOk }) => isOk) ? 0 : 1;
