import { cpSync, existsSync, readdirSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';

import { expo, exportBundle, installPackages, root, runNode } from './tools.mjs';

const measures = join(root, 'scripts/bench');

/** An app of the same tools to compare with. */
function buildYardstick(name) {
  const folder = join(root, 'dist/bench', name);
  cpSync(join(measures, name), folder, { recursive: true });
  if (!existsSync(join(folder, 'node_modules'))) {
    symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction');
  }
  const args = ['export', '--platform', 'web', '--output-dir', 'web'];
  return runNode([join(root, expo), ...args], { cwd: folder });
}

installPackages();
console.log('Building the app, a plain one and an empty one…');
const builds = await Promise.all([
  exportBundle('web'),
  exportBundle('android'),
  buildYardstick('plain'),
  buildYardstick('empty'),
]);
const broken = builds.find(({ isOk }) => !isOk);
if (broken) {
  console.error(broken.output);
  process.exit(1);
}

// One file a measure, one after another, so that they don't disturb each other.
for (const file of readdirSync(measures).filter((name) => name.endsWith('.ts'))) {
  const { isOk, output } = await runNode(['--import', 'tsx', join(measures, file)]);
  process.stdout.write(output);
  if (!isOk) process.exitCode = 1;
}
