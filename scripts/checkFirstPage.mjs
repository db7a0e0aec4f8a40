import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { root } from './root.mjs';

const features = join(root, 'src/features');

/** What a start can show: everything else comes with the later parts. */
const FIRST_FEATURES = ['orders', 'permissions', 'termsChangesAgreement'];

/** Words by which the libraries of later screens are known, also when their own names are gone. */
const LIBRARIES = {
  'libphonenumber-js': 'INVALID_COUNTRY',
  centrifuge: 'transport closed',
  'zxing-wasm': 'zxing',
};

/** What the elements of a feature are called, which stays in a build as it is. */
function testIDsOf(feature) {
  return readdirSync(join(features, feature), { recursive: true })
    .filter((name) => name.endsWith('.tsx') && !name.endsWith('.test.tsx'))
    .flatMap((name) => [
      ...readFileSync(join(features, feature, name), 'utf8').matchAll(/testID="(\w+_\w+)"/g),
    ])
    .map(([, id]) => id);
}

/** Whether the scripts that a page loads at once are free of what belongs to later screens. */
export function checkFirstPage(build) {
  const names = readdirSync(features);
  const gone = FIRST_FEATURES.filter((name) => !names.includes(name));
  if (gone.length > 0)
    return { isOk: false, output: `FIRST_FEATURES names what is gone: ${gone.join(', ')}` };
  const page = readFileSync(join(build, 'index.html'), 'utf8');
  const text = [...page.matchAll(/"(?:first|shared|late|screens)":"([^"]+)"/g)]
    .map(([, path]) => readFileSync(join(build, path), 'utf8'))
    .join('\n');
  const later = names.filter((name) => !FIRST_FEATURES.includes(name));
  const found = [
    ...later.flatMap((name) =>
      testIDsOf(name)
        .filter((id) => text.includes(`"${id}"`) || text.includes(`'${id}'`))
        .map((id) => `${id} of src/features/${name}`),
    ),
    ...Object.keys(LIBRARIES).filter((name) => text.includes(LIBRARIES[name])),
  ];
  return {
    isOk: found.length === 0,
    output: `The first page loads what only later screens need: ${found.join(', ')}`,
  };
}
