import { Screen } from '@/ui/Screen';

/** Reads the marking codes of the order's products. */
export const QRScannerScreen = () => <Screen />;
