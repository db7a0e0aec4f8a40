import { useEffect, useEffectEvent, useLayoutEffect, type RefObject } from 'react';

interface Sight {
  /** Takes the reader back to where he was, after what lies in the box has changed. */
  keepPlace: () => void;
  /** Learns where the reader is, and draws what he sees. */
  look: () => void;
}

/**
 * Follows what is seen of a box that a browser scrolls. Below another screen a box has no size: it is left alone until it
 * comes back. Returns what has to be called when the box is scrolled.
 */
export function useSight(box: RefObject<HTMLElement | null>, content: unknown, { keepPlace, look }: Sight) {
  const lookAround = () => {
    if (box.current?.clientHeight) look();
  };
  const keep = useEffectEvent(keepPlace);
  const lookAgain = useEffectEvent(lookAround);
  useLayoutEffect(() => keep(), [content]);
  useEffect(() => lookAgain(), [content]);
  useEffect(() => {
    const observer = new ResizeObserver(() => {
      keep();
      lookAgain();
    });
    observer.observe(box.current!);
    return () => observer.disconnect();
  }, [box]);
  return lookAround;
}
