import { useEffect, useRef, useState, type RefObject } from 'react';
import { Animated, PanResponder, type GestureResponderEvent, type View } from 'react-native';

import { onKeys } from './onKeys';

interface Size {
  width: number;
  height: number;
}

/** How far the content's middle lies from the frame's, and how much larger than at first the content is drawn. */
export interface Place {
  x: number;
  y: number;
  scale: number;
}

interface Options {
  frame: Size;
  /** The content as it is drawn at first. */
  content: Size;
  maxScale: number;
  /** Leaves a single finger to what lies around, as long as there is nothing to move. */
  sharesTouches?: boolean;
  frameRef: RefObject<View | null>;
}

interface Point {
  x: number;
  y: number;
}

interface Hold extends Point {
  place: Place;
  count: number;
  distance: number;
}

const HOME: Place = { x: 0, y: 0, scale: 1 };
const STEP = 24;
const DOUBLE_TAP = 300;

const within = (value: number, limit: number) => Math.min(limit, Math.max(-limit, value));

/** No gap opens between the content and the frame. */
function fit({ x, y, scale }: Place, { frame, content, maxScale }: Options): Place {
  const fitted = Math.min(maxScale, Math.max(1, scale));
  return {
    scale: fitted,
    x: within(x, Math.max(0, (content.width * fitted - frame.width) / 2)),
    y: within(y, Math.max(0, (content.height * fitted - frame.height) / 2)),
  };
}

/** Keeps what lay under one point under another one while the content grows. */
const follow = ({ place, x, y }: Hold, to: Point, scale: number): Place => ({
  scale,
  x: to.x - ((x - place.x) * scale) / place.scale,
  y: to.y - ((y - place.y) * scale) / place.scale,
});

/** A picture that follows one finger, grows with two, and listens to a mouse's wheel and to the keyboard. */
export function usePanZoom(options: Options) {
  const latest = useRef(options);
  useEffect(() => {
    latest.current = options;
  });
  // The handlers read the latest values when a finger moves, never while drawing.
  // eslint-disable-next-line react-hooks/refs
  const [hand] = useState(() => {
    const position = new Animated.ValueXY();
    const zoom = new Animated.Value(1);
    let place = HOME;
    let hold: Hold | undefined;
    let middle: Point = { x: 0, y: 0 };
    let lastTap = 0;

    const move = (next: Place) => {
      place = fit(next, latest.current);
      position.setValue(place);
      zoom.setValue(place.scale);
    };
    const grow = (factor: number, at: Point = { x: 0, y: 0 }) =>
      move(
        follow(
          { ...at, place, count: 0, distance: 0 },
          at,
          fit({ ...place, scale: place.scale * factor }, latest.current).scale,
        ),
      );

    const read = ({ nativeEvent }: GestureResponderEvent) => {
      const touches = nativeEvent.touches?.length ? nativeEvent.touches : [nativeEvent];
      const [a, b = a] = touches;
      return {
        count: touches.length,
        x: (a.pageX + b.pageX) / 2 - middle.x,
        y: (a.pageY + b.pageY) / 2 - middle.y,
        distance: Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY),
      };
    };
    const wants = (event: GestureResponderEvent) =>
      !latest.current.sharesTouches || place.scale > 1 || (event.nativeEvent.touches?.length ?? 0) > 1;

    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => !latest.current.sharesTouches,
      onMoveShouldSetPanResponder: wants,
      onMoveShouldSetPanResponderCapture: (event) => (event.nativeEvent.touches?.length ?? 0) > 1,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant() {
        hold = undefined;
        latest.current.frameRef.current?.measureInWindow((x, y, width, height) => {
          middle = { x: x + width / 2, y: y + height / 2 };
          hold = undefined;
        });
      },
      onPanResponderMove(event) {
        const now = read(event);
        if (hold?.count !== now.count) hold = { ...now, place };
        const growth = now.count > 1 && hold.distance > 0 ? now.distance / hold.distance : 1;
        const { scale } = fit({ ...hold.place, scale: hold.place.scale * growth }, latest.current);
        move(follow(hold, now, scale));
      },
    });

    return {
      getPlace: () => place,
      transform: [...position.getTranslateTransform(), { scale: zoom }],
      /** Two quick taps: closer, or back. */
      tap() {
        const now = Date.now();
        if (now - lastTap < DOUBLE_TAP) move(place.scale > 1 ? HOME : { ...place, scale: 2.5 });
        lastTap = now;
      },
      handlers: {
        ...panHandlers,
        onWheel: ({ deltaY }: { deltaY: number }) => grow(deltaY < 0 ? 1.1 : 1 / 1.1),
        ...onKeys({
          '+': () => grow(1.25),
          '=': () => grow(1.25),
          '-': () => grow(0.8),
          ArrowLeft: () => move({ ...place, x: place.x + STEP }),
          ArrowRight: () => move({ ...place, x: place.x - STEP }),
          ArrowUp: () => move({ ...place, y: place.y + STEP }),
          ArrowDown: () => move({ ...place, y: place.y - STEP }),
        }),
      },
    };
  });
  return hand;
}
