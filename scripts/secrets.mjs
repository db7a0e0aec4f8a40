import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { root } from './root.mjs';

/** Settings that the app carries with it, or that say nothing. All others are known to the builder alone. */
const OPEN = /^(EXPO_PUBLIC_|GOOGLE_SERVICES_|APPLE_TEAM_ID$)/;

const settings = [...readFileSync(join(root, '.env.example'), 'utf8').matchAll(/^(\w+)=/gm)].map(
  ([, name]) => name,
);

/** Every secret setting, with a value by which it is known wherever it goes. */
export const SECRETS = Object.fromEntries(
  settings.filter((name) => !OPEN.test(name)).map((name) => [name, `(${name})`]),
);

/** Looks for them in everything below a folder, and tells where they are. */
export const findSecrets = (folder) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .flatMap(({ name, parentPath, path }) => {
      const content = readFileSync(join(parentPath ?? path, name));
      return Object.keys(SECRETS)
        .filter((setting) => content.includes(SECRETS[setting]))
        .map((setting) => `${name} has the value of ${setting}`);
    });
