import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';

import type { CodeScannerProps } from './types';

const READS = { barcodeTypes: ['datamatrix' as const] };

/** The back camera's picture, read for DataMatrix codes and no others. */
export const CodeScanner = ({ hasTorch, onRead, onUnavailable }: CodeScannerProps) => (
  <CameraView
    mute
    facing="back"
    enableTorch={hasTorch}
    barcodeScannerSettings={READS}
    onBarcodeScanned={({ data }) => onRead(data ?? '')}
    onMountError={onUnavailable}
    style={StyleSheet.absoluteFill}
  />
);
