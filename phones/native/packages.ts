import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

export const packages = join(dirname(dirname(__dirname)), 'node_modules');

interface About {
  version: string;
  codegenConfig?: { jsSrcsDir?: string };
}

export const aboutPackage = (name: string) =>
  JSON.parse(readFileSync(join(packages, name, 'package.json'), 'utf8')) as About;

/** The names of all installed packages with a file of that name. */
export const packagesWith = (file: string) =>
  readdirSync(packages)
    .flatMap((name) =>
      name.startsWith('@') ? readdirSync(join(packages, name)).map((inner) => `${name}/${inner}`) : name,
    )
    .filter((name) => existsSync(join(packages, name, file)));

/** The files below a folder of a package whose path fits. */
export function findFiles(folder: string, pattern: RegExp): string[] {
  const place = join(packages, folder);
  if (!existsSync(place)) return [];
  return readdirSync(place, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (!entry.isDirectory()) return pattern.test(path) ? join(packages, path) : [];
    return /^(node_modules|__.*|tests?)$/i.test(entry.name) ? [] : findFiles(path, pattern);
  });
}
