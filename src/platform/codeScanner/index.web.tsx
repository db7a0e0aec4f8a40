import { useEffect, useEffectEvent, useRef } from 'react';

import { readDataMatrix } from './readDataMatrix';
import type { CodeScannerProps } from './types';

const PAUSE = 250;

const WISHES: MediaStreamConstraints = {
  audio: false,
  video: { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 1280 } },
};

/** The browser's types don't know the lamp. */
const turnTorch = (track: MediaStreamTrack | undefined, isOn: boolean) =>
  track?.applyConstraints({ advanced: [{ torch: isOn } as MediaTrackConstraintSet] }).catch(() => undefined);

/** The camera's picture, read for DataMatrix codes a few times a second. */
export function CodeScanner({ hasTorch, onRead, onUnavailable }: CodeScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const track = useRef<MediaStreamTrack>(undefined);

  const tell = useEffectEvent(onRead);
  const giveUp = useEffectEvent(onUnavailable);
  const startTorch = useEffectEvent(() => {
    if (hasTorch) void turnTorch(track.current, true);
  });

  useEffect(() => {
    let isRunning = true;
    let next: ReturnType<typeof setTimeout>;
    let stream: MediaStream | undefined;

    const look = async () => {
      const text = video.current && (await readDataMatrix(video.current).catch(() => undefined));
      if (!isRunning) return;
      if (typeof text === 'string') tell(text);
      next = setTimeout(look, PAUSE);
    };
    const start = async () => {
      stream = await navigator.mediaDevices.getUserMedia(WISHES);
      if (!isRunning || !video.current) {
        stream.getTracks().forEach((each) => each.stop());
        return;
      }
      track.current = stream.getVideoTracks()[0];
      video.current.srcObject = stream;
      startTorch();
      await look();
    };
    start().catch(() => {
      if (isRunning) giveUp();
    });
    return () => {
      isRunning = false;
      clearTimeout(next);
      stream?.getTracks().forEach((each) => each.stop());
    };
  }, []);

  useEffect(() => {
    void turnTorch(track.current, hasTorch);
  }, [hasTorch]);

  return <video ref={video} autoPlay muted playsInline style={frame} data-testid="scanner_camera" />;
}

const frame = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;
