// The phones' own code without a phone (see phones/README.md). Takes what the test runner takes: npm run phones -- -g notice
import { expo, FOR_STAND_IN, installPackages, runNode, startNode } from './tools.mjs';

// Readable, so that React tells what it notices and the tests find the app's modules.
const READABLE = ['--dev', '--no-minify', '--no-bytecode'];
// Any will do for the maps' stand-in; without one there are no maps.
const KEYS = { EXPO_PUBLIC_MAP_KEY: 'x' };

installPackages();
const platforms = ['--platform', 'android', '--platform', 'ios'];
const build = await runNode([expo, 'export', ...platforms, ...READABLE, '--output-dir', 'dist/phones'], {
  env: { ...FOR_STAND_IN, ...KEYS },
});
if (!build.isOk) {
  console.error(build.output);
  process.exit(1);
}
const tests = startNode(
  ['node_modules/@playwright/test/cli.js', 'test', '-c', 'phones', ...process.argv.slice(2)],
  { stdio: 'inherit' },
);
tests.on('exit', (code) => (process.exitCode = code ?? 1));
