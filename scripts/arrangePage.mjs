import { readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { runInNewContext } from 'node:vm';

import { isLate } from './lateModules.cjs';

const SCRIPTS = '_expo/static/js/web';

/** Runs in the page. The language is chosen as in src/core/texts/textTables.web.ts. */
function preload(files) {
  const { language } = navigator;
  const link = document.createElement('link');
  link.rel = 'preload';
  link.as = 'script';
  link.href = files[language] || files[language.split('-')[0]] || files.en;
  document.head.append(link);
}

const quote = (text) => `'${text.replace(/[\\']/g, '\\$&')}'`;

/** A section of a language, which is read when its first word is looked up: much faster as a text than as code. */
const packSection = ([name, words]) =>
  `get ${quote(name)}(){const value=JSON.parse(${quote(JSON.stringify(words))});` +
  `Object.defineProperty(this,${quote(name)},{value});return value}`;

function packWords(file) {
  const script = readFileSync(file, 'utf8');
  const [, before, words, after] = /^(.*?\.exports\s*=\s*)({.*})(\s*;?\s*},\d+,\[\]\);.*)$/s.exec(script);
  const sections = Object.entries(runInNewContext(`(${words})`)).map(packSection);
  writeFileSync(file, `${before}{${sections.join()}}${after}`);
}

/** Most of these scripts runs for the first screen: a browser that knows the sign compiles all of it as it arrives. */
const compileAtOnce = (file) =>
  writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);

/** Gives the modules that a start doesn't run a script of their own, which the browser only skims. */
function partLate(file) {
  const modules = readFileSync(file, 'utf8').split(/^(?=__d\()/m);
  writeFileSync(file, modules.filter((module) => !isLate(module)).join(''));
  writeFileSync(file.replace('__common-', '__late-'), modules.filter(isLate).join(''));
}

/** Hosts and copies often leave out what is called node_modules, and with it the icons. */
function renamePackages(build) {
  renameSync(join(build, 'assets/node_modules'), join(build, 'assets/packages'));
  for (const name of readdirSync(join(build, SCRIPTS))) {
    const file = join(build, SCRIPTS, name);
    const script = readFileSync(file, 'utf8');
    const renamed = script.replaceAll('/assets/node_modules/', '/assets/packages/');
    if (renamed !== script) writeFileSync(file, renamed);
  }
}

/** The loader of modules is so short that the page holds it. */
const holdLoader = (html, build) =>
  html.replace(/<script src="([^"]*__expo-metro-runtime[^"]*)" defer>/, (_, path) => {
    const script = readFileSync(join(build, path), 'utf8').replace(/^\/\/#.*$/gm, '');
    return `<script>${script}`;
  });

/** The script that the page names by the beginning of its own name. */
const findScript = (html, name) =>
  new RegExp(`<script src="[^"]*/${name}-[^"]*" defer></script>\\s*`).exec(html)?.[0] ?? '';

/**
 * Has the page of a build bring everything that its first screen needs at once: the words of its language, and the
 * screens. The script that sends the first requests runs before the one that all screens share has arrived.
 */
export function arrangePage(build) {
  renamePackages(build);
  const files = {};
  let screens = '';
  for (const name of readdirSync(join(build, SCRIPTS))) {
    const [, language] = /^([a-z]{2}(?:-[A-Z]{2})?)-[0-9a-f]{32}\.js$/.exec(name) ?? [];
    if (language) {
      files[language] = `/${SCRIPTS}/${name}`;
      packWords(join(build, SCRIPTS, name));
    }
    if (name.startsWith('__common-')) partLate(join(build, SCRIPTS, name));
    if (/^(__common|registerApp)-.*\.js$/.test(name)) compileAtOnce(join(build, SCRIPTS, name));
    if (/^registerApp-.*\.js$/.test(name))
      // The shared ones take longest to compile, and are slowed down by others beside them.
      screens = `<link rel="preload" as="script" fetchpriority="low" href="/${SCRIPTS}/${name}">`;
  }
  const page = join(build, 'index.html');
  const html = holdLoader(readFileSync(page, 'utf8'), build);
  const [shared, first] = ['__common', 'index'].map((name) => findScript(html, name));
  const call = `<script>(${preload})(${JSON.stringify(files)})</script>`;
  // In the order in which they are needed.
  const late = shared.replace('__common-', '__late-');
  const scripts = `${first}${call}${shared}${late}${screens}`;
  writeFileSync(
    page,
    html
      .replace(shared, '')
      .replace(first, '')
      .replace('</body>', () => `${scripts}</body>`),
  );
}
