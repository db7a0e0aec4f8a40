import { chromium } from '@playwright/test';

import { prepareBrowser } from '../../e2e/browser';
import { bundleForPage } from './lib/bundleForPage';
import { answerManyOrders } from './lib/manyOrders';
import type { TakenOrders } from './lib/takeOrders';

const ORDERS = 1000;
const ROUNDS = 25;

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

async function measure() {
  const text = JSON.stringify(answerManyOrders(ORDERS));
  const browser = await chromium.launch(prepareBrowser());
  const page = await browser.newPage();
  await page.route('**/*', (route) => route.fulfill({ contentType: 'text/html', body: '<div id="root">' }));
  await page.goto('http://bench.example/');
  await page.addScriptTag({ content: await bundleForPage('takeOrders.ts') });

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
