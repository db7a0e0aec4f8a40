import { Asset } from 'expo-asset';
import type { ReaderOptions } from 'zxing-wasm/reader';

const OPTIONS: ReaderOptions = { formats: ['DataMatrix'], textMode: 'Plain', maxNumberOfSymbols: 1 };

/** The larger part of the reader is loaded only when the first code is looked for, and from the app's own server. */
async function loadReader() {
  const reader = await import('zxing-wasm/reader');
  const program = Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm')).uri;
  reader.prepareZXingModule({ overrides: { locateFile: () => program } });
  return reader.readBarcodes;
}

let loading: ReturnType<typeof loadReader> | undefined;

const canvas = () => document.createElement('canvas').getContext('2d', { willReadFrequently: true });
let surface: ReturnType<typeof canvas> | undefined;

/** The text of the code that a video shows right now; nothing when there is none in sight. */
export async function readDataMatrix(video: HTMLVideoElement): Promise<string | undefined> {
  const { videoWidth: width, videoHeight: height } = video;
  surface ??= canvas();
  if (!width || !height || !surface) return undefined;
  loading ??= loadReader();
  const readBarcodes = await loading.catch((error) => {
    // The connection may be better next time.
    loading = undefined;
    throw error;
  });
  Object.assign(surface.canvas, { width, height });
  surface.drawImage(video, 0, 0);
  const [code] = await readBarcodes(surface.getImageData(0, 0, width, height), OPTIONS);
  return code?.isValid ? code.text : undefined;
}
