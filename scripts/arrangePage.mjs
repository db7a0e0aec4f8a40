import { readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { runInNewContext } from 'node:vm';

import { isLate } from './lateModules.cjs';

const SCRIPTS = '_expo/static/js/web';

/**
 * Runs in the page, and brings its scripts in the order in which they are needed: on a slow line the first one, which sends
 * the first requests, shares it with one other only, and calls for the rest as soon as it runs. The language is chosen as
 * in src/core/texts/textTables.web.ts.
 */
function bringScripts({ first, shared, late, screens, words }) {
  const run = (src) => {
    const script = Object.assign(document.createElement('script'), { src, async: false });
    // The page is worth nothing without it: on a poor connection it is asked for again, with all others.
    script.onerror = () => setTimeout(() => location.reload(), 2000);
    document.body.append(script);
    return script;
  };
  const preload = (href) =>
    document.head.append(
      Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }),
    );
  window.pageScripts = new Promise((resolve) => {
    window.bringRest = () => {
      const { language } = navigator;
      preload(words[language] || words[language.split('-')[0]] || words.en);
      preload(screens);
      run(late).onload = resolve;
    };
  });
  run(first);
  run(shared);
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

/**
 * Has the page of a build bring all that its first screen needs: the script that sends the first requests, the ones that
 * all screens share, the words of its language, and the screens.
 */
export function arrangePage(build) {
  renamePackages(build);
  const words = {};
  let screens;
  for (const name of readdirSync(join(build, SCRIPTS))) {
    const [, language] = /^([a-z]{2}(?:-[A-Z]{2})?)-[0-9a-f]{32}\.js$/.exec(name) ?? [];
    if (language) {
      words[language] = `/${SCRIPTS}/${name}`;
      packWords(join(build, SCRIPTS, name));
    }
    if (name.startsWith('__common-')) partLate(join(build, SCRIPTS, name));
    if (/^(__common|registerApp)-.*\.js$/.test(name)) compileAtOnce(join(build, SCRIPTS, name));
    if (name.startsWith('registerApp-')) screens = `/${SCRIPTS}/${name}`;
  }
  const page = join(build, 'index.html');
  const named = {};
  const html = holdLoader(readFileSync(page, 'utf8'), build).replace(
    /<script src="([^"]*\/(__common|index)-[^"]*)" defer><\/script>\s*/g,
    (_, path, name) => {
      named[name] = path;
      return '';
    },
  );
  const { index: first, __common: shared } = named;
  writeFileSync(join(build, first), `bringRest();${readFileSync(join(build, first), 'utf8')}`);
  const scripts = { first, shared, late: shared.replace('__common-', '__late-'), screens, words };
  const call = `<script>(${bringScripts})(${JSON.stringify(scripts)})</script>`;
  writeFileSync(
    page,
    html.replace('</body>', () => `${call}</body>`),
  );
}
