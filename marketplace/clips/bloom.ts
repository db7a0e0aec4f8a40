import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { storeFile } from '../files';

/** The address of a short clip of an opening flower. */
export const BLOOM = storeFile('video/mp4', readFileSync(join(__dirname, 'bloom.mp4')));
