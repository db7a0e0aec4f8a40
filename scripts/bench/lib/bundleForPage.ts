import { build, type Plugin } from 'esbuild';
import { join } from 'node:path';

/** Some packages bring a part for servers, which a page never calls. */
const withoutServerParts: Plugin = {
  name: 'without server parts',
  setup({ onResolve, onLoad }) {
    onResolve({ filter: /^node:/ }, ({ path }) => ({ path, namespace: 'server' }));
    onLoad({ filter: /.*/, namespace: 'server' }, () => ({ contents: 'export class AsyncLocalStorage {}' }));
  },
};

/** Parts of the app as a script for a page, resolved as for a browser. The file lies in this folder. */
export async function bundleForPage(file: string): Promise<string> {
  const { outputFiles } = await build({
    entryPoints: [join(__dirname, file)],
    bundle: true,
    write: false,
    logLevel: 'error',
    minify: true,
    jsx: 'automatic',
    mainFields: ['browser', 'module', 'main'],
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'],
    alias: {
      'react-native': 'react-native-web',
      // One script runs all of its modules at once: the words have to be at hand.
      '@/core/texts/textTables': join(__dirname, '../../../src/core/texts/textTables.ts'),
    },
    define: {
      __DEV__: 'false',
      'process.env.NODE_ENV': '"production"',
      'process.env': '{}',
      global: 'globalThis',
    },
    loader: { '.js': 'jsx', '.ttf': 'dataurl', '.png': 'dataurl' },
    plugins: [withoutServerParts],
  });
  return outputFiles[0].text;
}
