import { CameraView, type BarcodeScanningResult } from 'expo-camera';
import { StyleSheet } from 'react-native';

import type { CodeScannerProps } from './types';

/**
 * Marking codes hold separators that can't be seen, and only the raw text is sure to. Android puts one more before the
 * code, and says "null" for none.
 */
const textOf = ({ raw, data }: BarcodeScanningResult) => (raw ?? data ?? '').replace(/^(\u001d|null$)/, '');

const READS = { barcodeTypes: ['datamatrix' as const] };

/** The back camera's picture, read for DataMatrix codes and no others. */
export const CodeScanner = ({ hasTorch, onRead, onUnavailable }: CodeScannerProps) => (
  <CameraView
    mute
    facing="back"
    enableTorch={hasTorch}
    barcodeScannerSettings={READS}
    onBarcodeScanned={(code) => onRead(textOf(code))}
    onMountError={onUnavailable}
    style={StyleSheet.absoluteFill}
  />
);
