import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, type GestureResponderHandlers } from 'react-native';

interface Options {
  count: number;
  /** From one tile to the next. */
  step: number;
  onMove: (from: number, to: number) => void;
}

interface Carrying {
  /** For the view around the tiles. */
  handlers: GestureResponderHandlers;
  isCarrying: boolean;
  /** A long press on a tile lifts it, and letting go without a movement puts it down. */
  lift: (index: number) => void;
  drop: () => void;
  /** How far a tile lies beside its place. */
  shiftOf: (index: number) => Animated.Value | number;
}

interface Carried {
  from: number;
  to: number;
}

/** Lets a finger carry a tile of a row to another place; the tiles between make room. */
export function useCarrying(options: Options): Carrying {
  const [carried, setCarried] = useState<Carried>();
  const [finger] = useState(() => new Animated.Value(0));
  const isMoving = useRef(false);
  const latest = useRef({ ...options, carried });
  useEffect(() => {
    latest.current = { ...options, carried };
  });

  const end = (isPut: boolean) => {
    const { carried: held, onMove } = latest.current;
    isMoving.current = false;
    finger.setValue(0);
    setCarried(undefined);
    if (isPut && held && held.from !== held.to) onMove(held.from, held.to);
  };
  // The handlers read the latest values when a finger moves, never while drawing.
  // eslint-disable-next-line react-hooks/refs
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: () => !!latest.current.carried,
      onPanResponderGrant() {
        isMoving.current = true;
      },
      onPanResponderMove(_event, { dx }) {
        const { carried: held, count, step } = latest.current;
        if (!held) return;
        finger.setValue(dx);
        const to = Math.min(count - 1, Math.max(0, held.from + Math.round(dx / step)));
        if (to !== held.to) setCarried({ ...held, to });
      },
      onPanResponderRelease: () => end(true),
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: () => end(false),
    }),
  );

  return {
    handlers: panHandlers,
    isCarrying: !!carried,
    lift: (index) => setCarried({ from: index, to: index }),
    // A tile that is carried away ends its press, too.
    drop: () => setTimeout(() => !isMoving.current && setCarried(undefined)),
    shiftOf(index) {
      if (!carried) return 0;
      const { from, to } = carried;
      if (index === from) return finger;
      if (index > from && index <= to) return -options.step;
      return index < from && index >= to ? options.step : 0;
    },
  };
}
