export interface VideoSurfaceProps {
  /** A file of the device, or an address. */
  source: string;
  isPlaying: boolean;
  /** How long it is, in seconds. */
  onLoad?: (duration: number) => void;
  /** It has played to its end and stands at its beginning again. */
  onEnd?: () => void;
  /** A moving picture: without sound, again and again, filling its place. */
  isAmbient?: boolean;
}
