import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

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

/** The script that the page names by the beginning of its own name. */
const findScript = (html, name) =>
  new RegExp(`<script src="[^"]*/${name}-[^"]*" defer></script>\\s*`).exec(html)?.[0] ?? '';

/**
 * Has the page of a build bring everything that its first screen needs at once: the words of its language, and the
 * screens. The script that sends the first requests runs before the one that all screens share has arrived.
 */
export function arrangePage(build) {
  const files = {};
  let screens = '';
  for (const name of readdirSync(join(build, SCRIPTS))) {
    const [, language] = /^([a-z]{2}(?:-[A-Z]{2})?)-[0-9a-f]{32}\.js$/.exec(name) ?? [];
    if (language) files[language] = `/${SCRIPTS}/${name}`;
    if (/^registerApp-.*\.js$/.test(name))
      screens = `<link rel="preload" as="script" href="/${SCRIPTS}/${name}">`;
  }
  const page = join(build, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [shared, first] = ['__common', 'index'].map((name) => findScript(html, name));
  const call = `<script>(${preload})(${JSON.stringify(files)})</script>`;
  writeFileSync(
    page,
    html
      .replace(shared, '')
      .replace(first, () => first + shared)
      .replace('</head>', () => `${call}${screens}</head>`),
  );
}
