import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { root } from './root.mjs';

// React Native's code generator refuses this type, and with it the packages of the whole app. The native side takes any
// record here.
const SPEC = join(root, 'node_modules/react-native-yamap-plus/src/spec/NativeSearchModule.ts');

if (existsSync(SPEC)) {
  const text = readFileSync(SPEC, 'utf8');
  const mended = text.replace('figure?: FigureParams', 'figure?: Object');
  if (mended !== text) writeFileSync(SPEC, mended);
}
