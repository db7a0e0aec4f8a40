import { chromium } from '@playwright/test';
import { build } from 'esbuild';
import { join } from 'node:path';

import { prepareBrowser } from '../../e2e/browser';
import { describeOrder } from '../../marketplace/orderDesk';
import { orders } from '../../marketplace/state/orders';
import type { TakenOrders } from './lib/takeOrders';

const ORDERS = 1000;
const ROUNDS = 25;

/** The app's own store for a page, without screens. */
async function bundleStore() {
  const { outputFiles } = await build({
    entryPoints: [join(__dirname, 'lib/takeOrders.ts')],
    bundle: true,
    write: false,
    minify: true,
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
    alias: { 'react-native': 'react-native-web' },
    define: {
      __DEV__: 'false',
      'process.env.NODE_ENV': '"production"',
      'process.env': '{}',
      global: 'globalThis',
    },
    loader: { '.js': 'jsx' },
  });
  return outputFiles[0].text;
}

function createAnswer() {
  const items = Array.from({ length: ORDERS }, (_, index) => ({
    ...describeOrder(orders[index % orders.length]),
    id: index + 1,
  }));
  return JSON.stringify({ status: 1, result: { items, pages: 1, total: {} } });
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

async function measure() {
  const text = createAnswer();
  const browser = await chromium.launch(prepareBrowser());
  const page = await browser.newPage();
  await page.route('**/*', (route) => route.fulfill({ contentType: 'text/html', body: '<div id="root">' }));
  await page.goto('http://bench.example/');
  await page.addScriptTag({ content: await bundleStore() });

  const rounds: TakenOrders[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    rounds.push(
      await page.evaluate(
        (answer) => (globalThis as unknown as { takeOrders(text: string): TakenOrders }).takeOrders(answer),
        text,
      ),
    );
  }
  await browser.close();

  const [{ count, redrawn }] = rounds;
  const of = (key: 'parsing' | 'taking' | 'refreshing') => median(rounds.map((round) => round[key]));
  const ratio = (key: 'taking' | 'refreshing') =>
    `${(of(key) / of('parsing')).toFixed(2)} times reading their JSON (${of(key).toFixed(1)} ms, ${of('parsing').toFixed(1)} ms)`;
  console.log(`${count} orders taken into the store: ${ratio('taking')}`);
  console.log(`The same again with one changed: ${ratio('refreshing')}, ${redrawn} record is new`);
}

measure();
