import { join } from 'node:path';

import { listen } from '../../e2e/listen';
import { serveFolder } from '../../e2e/serveFolder';
import { createMarketplace } from '../../marketplace/server';
import { comparePages } from './lib/comparePages';

const dist = join(__dirname, '../../dist');

async function measure() {
  const app = await listen(serveFolder(join(dist, 'web')));
  const empty = await listen(serveFolder(join(dist, 'bench/empty/web')));
  const marketplace = await listen(createMarketplace());

  const { ours, yardstick } = await comparePages(
    {
      url: app.origin,
      text: 'Next',
      prepare: (page) =>
        page.addInitScript((origin) => {
          (window as { __API_ORIGIN__?: string }).__API_ORIGIN__ = origin;
        }, marketplace.origin),
    },
    { url: empty.origin, text: 'Ready' },
  );
  const ratio = (ours / yardstick).toFixed(2);
  console.log(
    `First screen: ${ratio} times an empty app (${ours.toFixed(0)} ms, ${yardstick.toFixed(0)} ms)`,
  );
  [app, empty, marketplace].forEach(({ stop }) => stop());
}

measure();
