import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const root = dirname(__dirname);
const home = join(root, 'node_modules/.cache/browser');

// The package's own font settings name folders of another system, and no text would show.
const fonts = `<fontconfig>
  <dir>${home}/fonts</dir>
  <dir>/usr/share/fonts</dir>
  <cachedir>${home}/font-cache</cachedir>
</fontconfig>`;

// The package unpacks into the folder for temporary files, and its system libraries only when it
// believes to run in the cloud service that it was made for.
const unpack = `require('@sparticuz/chromium').executablePath()`;
const cloud = { AWS_EXECUTION_ENV: 'AWS_Lambda_nodejs20.x' };

/** Unpacks the browser that comes with the packages, once, and tells how to launch it. */
export function prepareBrowser() {
  if (!existsSync(home)) {
    const draft = `${home}-${process.pid}`;
    mkdirSync(draft, { recursive: true });
    execFileSync(process.execPath, ['-e', unpack], {
      cwd: root,
      env: { ...process.env, ...cloud, TMPDIR: draft },
    });
    writeFileSync(join(draft, 'fonts.conf'), fonts);
    try {
      renameSync(draft, home);
    } catch {
      // Another process was faster.
      rmSync(draft, { recursive: true, force: true });
    }
  }
  return {
    executablePath: join(home, 'chromium'),
    args: ['--no-sandbox'],
    env: {
      ...(process.env as Record<string, string>),
      LD_LIBRARY_PATH: join(home, 'al2023/lib'),
      FONTCONFIG_FILE: join(home, 'fonts.conf'),
    },
  };
}
