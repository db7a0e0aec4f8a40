import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';

import ts from 'typescript';

import { root } from './root.mjs';

const TEST = /\.test\.tsx?$|^(src\/test|e2e|phones|scripts|days)\//;
/** They stand in for modules that others import, or are run from their beginning. */
const STAND_INS = /^(src\/(platform\/lightPackages\/|test\/marketplace\.ts)|days\/\w+Program)/;

const COMMENTS = /\/\*[^]*?\*\/|^\s*\/\/.*$/gm;
const EXPORTS = /^export (?:async )?(const|function|class|type|interface|enum) (?:(\w+)|\{([^}]+)\})/gm;

/** Agreed by name with others, so they may wait for readers. */
const AGREED = new Set(JSON.parse(readFileSync(join(root, 'scripts/agreedExports.json'), 'utf8')));

/** Screens and sheets that are there without a way in, and what they are. */
const CLOSED = {
  BrBoletoItem: 'sample',
  BrPaymentDay: 'sample',
  CDEK_COURIER: 'sample',
  Exit: 'former registration',
  ORDER_EMPTY_TIME_OR_ADDRESS: 'spare notice',
  ORDER_REFUSED_BY_USER: 'spare notice',
  PRODUCT_SUN: 'spare notice',
  REG_ADD_PHOTO: 'former registration',
  RegistrationEmail: 'former registration',
  RegistrationRefCode: 'former registration',
  RegistrationStaffForm: 'former registration',
  SET_PRICE: 'former auction',
};

const { config } = ts.readConfigFile(join(root, 'tsconfig.json'), ts.sys.readFile);
const { fileNames, options } = ts.parseJsonConfigFileContent(config, ts.sys, root);
const cache = ts.createModuleResolutionCache(root, (name) => name, options);

/** A file and its twin for another device are one module. */
const moduleOf = (file) =>
  relative(root, file)
    .replaceAll('\\', '/')
    .replace(/\.(web|ios|android)(?=\.)/, '');

function listImports(code, file) {
  const own = ts.preProcessFile(code).importedFiles.filter(({ fileName }) => /^(\.|@\/)/.test(fileName));
  return own.flatMap(({ fileName }) => {
    const { resolvedModule } = ts.resolveModuleName(fileName, file, options, ts.sys, cache);
    return resolvedModule ? [moduleOf(resolvedModule.resolvedFileName)] : [];
  });
}

/** Whoever draws a sheet, closes it or asks whether it is open, and the screen of a route itself. */
const NO_OPENER =
  /\buid=\{[^}]*\}|\b(hide|isVisible)\([^)]*\)|^const \{[^}]*\} = PullUp\.UID;|\buse\w+<'\w+'>/gm;

const listExports = (code) =>
  [...code.matchAll(EXPORTS)].flatMap(([, kind, name, unpacked]) =>
    (name ?? unpacked)
      .match(/\w+(?=\s*(,|$))/g)
      .map((one) => ({ name: one, isType: /type|interface/.test(kind) })),
  );

const files = fileNames.map((file) => {
  const code = readFileSync(file, 'utf8').replace(COMMENTS, '');
  return {
    module: moduleOf(file),
    words: code.match(/\w+/g) ?? [],
    opened: code.replace(NO_OPENER, '').match(/\w+/g) ?? [],
    imports: listImports(code, file),
    exports: listExports(code),
  };
});

const ROUTES = { module: 'src/core/navigation/routes.ts', names: /^ {2}([A-Z]\w*): /gm };

/**
 * Lists whose names the type check knows, but not whether anybody reads them; with the one file that has to, if any, or
 * those whose word doesn't count.
 */
const NAME_LISTS = [
  { ...ROUTES, reader: 'src/app/navigation/routeTable.ts' },
  // Somebody has to open them.
  { ...ROUTES, lists: /^src\/app\/navigation\/(routeTable|screens|firstScreens)\.ts$/, isOpened: true },
  {
    module: 'src/ui/windows/PullUp/sheetIds.ts',
    names: /^ {2}'(\w+)'/gm,
    lists: /^src\/(features\/order\/OrderSheets\.tsx|app\/developer\/kit\/.*)$/,
    isOpened: true,
  },
  {
    module: 'src/features/productForm/fields/FormValues.ts',
    names: /^ {2}(?:\| ')?(\w+)(?=[':])/gm,
    reader: 'src/features/productForm/fields/fieldMap.tsx',
  },
  { module: 'src/store/sessionTypes.ts', names: /^ {2}(\w+): /gm },
];

/** They name files, functions and fields of the code. */
const GUIDES = ['README.md', 'marketplace/README.md', 'days/README.md', 'phones/README.md'];
/** What is typed into a terminal. */
const COMMAND = /^(npm|npx|node|adb|cd|[A-Z_]+=)/;

/** Whether a file that imports a module also says a name. */
function findReaders(readers) {
  const words = {};
  for (const { imports, words: said } of readers) {
    for (const module of imports) said.forEach((word) => (words[module] ??= new Set()).add(word));
  }
  return (module, name) => words[module]?.has(name);
}
const isReadByTests = findReaders(files.filter(({ module }) => TEST.test(module)));
const isReadByOthers = findReaders(files.filter(({ module }) => !TEST.test(module)));

/** Tests may read what a file uses itself, and a type may go with what it describes. */
function isRead({ module, words }, { name, isType }) {
  if (isReadByOthers(module, name)) return true;
  if (isReadByTests(module, name) && TEST.test(module)) return true;
  const isUsedHere = words.indexOf(name) !== words.lastIndexOf(name);
  return isUsedHere && (isType || isReadByTests(module, name));
}

const unread = files
  .filter(({ module }) => !STAND_INS.test(module))
  .flatMap((file) =>
    file.exports
      .filter((one) => !AGREED.has(one.name) && !isRead(file, one))
      .map(({ name }) => `${file.module}: ${name}`),
  );
const listed = new Set();
for (const { module, names, reader, lists, isOpened } of NAME_LISTS) {
  const counts = (file) =>
    reader ? file === reader : file !== module && !TEST.test(file) && !lists?.test(file);
  const said = new Set(
    files.filter((file) => counts(file.module)).flatMap(({ words, opened }) => (isOpened ? opened : words)),
  );
  const code = readFileSync(join(root, module), 'utf8');
  for (const [, name] of code.matchAll(names)) {
    listed.add(name);
    if (!said.has(name) && (reader || !(AGREED.has(name) || name in CLOSED)))
      unread.push(`${module}: ${name}`);
  }
}
const said = new Set(files.flatMap(({ words }) => words));
const gone = [];
const isFile = (guide, name) =>
  existsSync(join(root, name)) ||
  existsSync(join(root, dirname(guide), name)) ||
  files.some(({ module }) => module.endsWith(`/${name}`));
const isThere = (guide, name) =>
  /^[\w.-]+(\/[\w./-]*|\.(ts|mjs|json))$/.test(name)
    ? isFile(guide, name)
    : (name.match(/[a-z]\w{2,}/gi) ?? []).every((word) => said.has(word));
for (const guide of GUIDES) {
  const text = readFileSync(join(root, guide), 'utf8').replace(/^```[^]*?^```/gm, '');
  for (const [, name] of text.matchAll(/`([^`\n]+)`/g)) {
    if (!COMMAND.test(name) && !name.includes('<') && !isThere(guide, name)) gone.push(`${guide}: ${name}`);
  }
}
const exported = new Set(files.flatMap((file) => file.exports.map(({ name }) => name)));
for (const name of [...AGREED, ...Object.keys(CLOSED)]) {
  if (!exported.has(name) && !listed.has(name)) unread.push(`scripts/agreedExports.json: ${name}`);
}
const faults = [
  ['Exported, and read by nobody (names agreed with others stand in scripts/agreedExports.json):', unread],
  ['Named by a guide, and not there:', gone],
];
for (const [title, names] of faults) {
  if (names.length === 0) continue;
  console.log([title, ...names.sort()].join('\n'));
  process.exitCode = 1;
}
