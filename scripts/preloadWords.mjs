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

/** Lets the page of a build load the words of its language beside the app, and not only once the app asks for them. */
export function preloadWords(build) {
  const files = {};
  for (const name of readdirSync(join(build, SCRIPTS))) {
    const [, language] = /^([a-z]{2}(?:-[A-Z]{2})?)-[0-9a-f]{32}\.js$/.exec(name) ?? [];
    if (language) files[language] = `/${SCRIPTS}/${name}`;
  }
  const page = join(build, 'index.html');
  const call = `<script>(${preload})(${JSON.stringify(files)})</script>`;
  writeFileSync(
    page,
    readFileSync(page, 'utf8').replace('</head>', () => `${call}</head>`),
  );
}
