export interface CodeScannerProps {
  hasTorch: boolean;
  /** The text of a DataMatrix code in sight; empty when it carries none. */
  onRead: (text: string) => void;
  /** There is no camera, or the user doesn't lend it. */
  onUnavailable: () => void;
}
