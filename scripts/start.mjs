import { createServer } from 'node:net';

import { expo, installPackages, MARKETPLACE_PORT, startNode } from './tools.mjs';

/** The wanted port, or any other when somebody else uses it. */
const findPort = (wanted) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(findPort(0)));
    server.listen(wanted, () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });

async function waitFor(url) {
  for (;;) {
    try {
      const response = await fetch(url);
      if (response.ok) return await response.text();
    } catch {
      // Not up yet.
    }
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

installPackages();

const marketplacePort = await findPort(Number(process.env.MARKETPLACE_PORT) || MARKETPLACE_PORT);
const appPort = await findPort(Number(process.env.PORT) || 8081);
const address = `http://localhost:${appPort}`;

const parts = [
  startNode(['node_modules/tsx/dist/cli.mjs', 'watch', '--clear-screen=false', 'marketplace/index.ts'], {
    env: { PORT: `${marketplacePort}` },
  }),
  startNode([expo, 'start', '--port', `${appPort}`], {
    env: {
      EXPO_PUBLIC_API_ORIGIN: process.env.EXPO_PUBLIC_API_ORIGIN ?? `http://127.0.0.1:${marketplacePort}`,
    },
  }),
];

const stop = (code = 0) => {
  parts.forEach((part) => part.kill());
  process.exit(code);
};
process.on('SIGINT', () => stop());
process.on('SIGTERM', () => stop());
for (const part of parts) {
  part.stdout.pipe(process.stdout);
  part.stderr.pipe(process.stderr);
  part.on('exit', (code) => stop(code ?? 1));
}

// The first visit makes the bundle. Doing it now spares the visitor a blank page.
const page = await waitFor(address);
const bundle = /<script src="([^"]+)"/.exec(page)?.[1];
if (bundle) await fetch(new URL(bundle, address)).then((response) => response.arrayBuffer());

console.log(`
  The app is ready: ${address}

  Log in with any phone number and the code 1234.
  The number's last digit chooses who you are:
    3  director      4  manager      6  courier      7  florist
    9  director of a shop that is still registering

  Ctrl+C ends the app and its marketplace.
`);
