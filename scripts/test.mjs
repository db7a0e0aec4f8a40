import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { checkFirstPage } from './checkFirstPage.mjs';
import { checkNativeProjects } from './checkNativeProjects.mjs';
import { findSecrets, SECRETS } from './secrets.mjs';
import { exportBundle, FOR_STAND_IN, installPackages, root, runNode } from './tools.mjs';

const reports = mkdtempSync(join(tmpdir(), 'shop-tests-'));
const unitReport = join(reports, 'unit.json');
const journeysReport = join(reports, 'journeys.json');
const phonesReport = join(reports, 'phones.json');

const readReport = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined);

/** Several checks in one go. */
const checks = (name, run) => ({
  name,
  async run() {
    const results = await run();
    const failed = results.filter(({ isOk }) => !isOk);
    return {
      passed: results.length - failed.length,
      failed: failed.length,
      output: failed.map(({ output }) => output).join('\n'),
    };
  },
  count: ({ passed, failed }) => ({ passed, failed }),
});

const check = (name, run) => checks(name, async () => [await run()]);

/** A check that consists of tests. One that breaks without a report of failures is itself a failure. */
const suite = (name, run, readCounts) => ({
  name,
  run,
  count: ({ isOk }) => {
    const { passed, failed } = readCounts() ?? { passed: 0, failed: 0 };
    return { passed, failed: isOk ? failed : Math.max(failed, 1) };
  },
});

/** A phone's bundle that builds, and tells nobody the builder's secrets. */
async function checkBundle(platform) {
  const build = await exportBundle(platform, { ...FOR_STAND_IN, ...SECRETS });
  if (!build.isOk) return build;
  const found = findSecrets(join(root, 'dist', platform));
  return { isOk: found.length === 0, output: found.join('\n') };
}

const quick = [
  check('types', () => runNode(['node_modules/typescript/bin/tsc', '--noEmit', '-p', '.'])),
  check('lint', () => runNode(['node_modules/eslint/bin/eslint.js', '--max-warnings', '0', '.'])),
  check('exports', () => runNode(['scripts/checkExports.mjs'])),
  suite(
    'unit tests',
    () =>
      runNode(['node_modules/jest/bin/jest.js', '--maxWorkers=4', '--json', `--outputFile=${unitReport}`]),
    () => {
      const report = readReport(unitReport);
      return (
        report && {
          passed: report.numPassedTests,
          failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
        }
      );
    },
  ),
  check('played days', () => runNode(['--import', 'tsx', 'days/index.ts', '1-300', '3'])),
  check('browser build', async () => {
    const build = await exportBundle('web');
    return build.isOk ? checkFirstPage(join(root, 'dist/web')) : build;
  }),
];

/** What the runner of the journeys and of the phones reports. */
function countJourneys(file) {
  const stats = readReport(file)?.stats;
  return stats && { passed: stats.expected + stats.flaky, failed: stats.unexpected };
}

const native = [
  suite(
    'phones',
    () => runNode(['scripts/phones.mjs'], { env: { PHONES_REPORT: phonesReport } }),
    () => countJourneys(phonesReport),
  ),
  check('Android bundle', () => checkBundle('android')),
  check('iOS bundle', () => checkBundle('ios')),
  checks('native projects', checkNativeProjects),
];

const journeys = (name, ...choice) =>
  suite(
    name,
    () => {
      rmSync(journeysReport, { force: true });
      return runNode(['node_modules/@playwright/test/cli.js', 'test', ...choice], {
        env: { JOURNEYS_REPORT: journeysReport },
      });
    },
    () => countJourneys(journeysReport),
  );

const total = { passed: 0, failed: 0 };

async function carryOut({ name, run, count }) {
  const start = Date.now();
  const result = await run();
  const { passed, failed } = count(result);
  total.passed += passed;
  total.failed += failed;
  if (failed) console.log(`\n--- ${name} ---\n${result.output}`);
  const seconds = Math.round((Date.now() - start) / 1000);
  console.log(`${failed ? 'FAILED' : 'ok    '} ${name}: ${passed} of ${passed + failed} (${seconds} s)`);
}

installPackages();
await Promise.all(quick.map(carryOut));
if (process.argv.includes('--native')) await Promise.all(native.map(carryOut));
// Alone, because they watch the clock as a user would.
await carryOut(journeys('journeys', '--grep-invert', '@start'));
await carryOut(journeys('npm start', '--grep', '@start'));

rmSync(reports, { recursive: true, force: true });
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
