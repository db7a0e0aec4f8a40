// Every fault of the network at every request of every moment (see e2e/drill/), and each in a loosely typed dialect.
// `npm run drill days 1-20000` plays days instead (see days/README.md).
import { exportBundle, installPackages, startNode } from './tools.mjs';

installPackages();
const [subject, ...range] = process.argv.slice(2);
if (subject === 'days') {
  const days = startNode(['--import', 'tsx', 'days/index.ts', ...range], { stdio: 'inherit' });
  process.exit(await new Promise((resolve) => days.on('exit', (code) => resolve(code ?? 1))));
}

const build = await exportBundle('web');
if (!build.isOk) {
  console.error(build.output);
  process.exit(1);
}
const drill = startNode(
  [
    'node_modules/@playwright/test/cli.js',
    'test',
    'e2e/drill.spec.ts',
    'e2e/dialect.spec.ts',
    ...process.argv.slice(2),
  ],
  {
    env: { DRILL: 'all' },
    stdio: 'inherit',
  },
);
drill.on('exit', (code) => (process.exitCode = code ?? 1));
