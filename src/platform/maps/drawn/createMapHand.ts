import { toFlat, toPoint, worldWidth, type Flat } from './projection';
import type { MapCamera } from '../types';

export interface FlatCamera extends Flat {
  zoom: number;
}

interface Events {
  /** The map has to be drawn anew. */
  onMove: (camera: FlatCamera) => void;
  /** It came to rest after a move. */
  onRest: (camera: MapCamera) => void;
}

const ZOOMS = { least: 2, most: 19 };
const REST_AFTER = 180;
/** A finger that moves less than this meant to tap. */
const SLACK = 6;
const STEP = 80;
const SHORT = 220;
/** How long a released map would go on at its last speed. */
const GLIDE = 160;

const within = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

/** Moves a map by fingers, mouse, wheel and keys. Points on the screen count from the middle of the map. */
export function createMapHand(first: MapCamera, { onMove, onRest }: Events) {
  let camera: FlatCamera = { ...toFlat(first), zoom: first.zoom };
  let frame = 0;
  let resting: ReturnType<typeof setTimeout> | undefined;

  const set = (next: FlatCamera) => {
    const zoom = within(next.zoom, ZOOMS.least, ZOOMS.most);
    // Round the world in one direction, to the end of the map in the other.
    camera = { x: next.x - Math.floor(next.x), y: within(next.y, 0, 1), zoom };
    onMove(camera);
  };
  const stop = () => {
    cancelAnimationFrame(frame);
    clearTimeout(resting);
  };
  const getMiddle = (): MapCamera => ({ ...toPoint(camera), zoom: camera.zoom });
  const rest = (delay = 0) => {
    clearTimeout(resting);
    resting = setTimeout(() => onRest(getMiddle()), delay);
  };

  const pan = (x: number, y: number, from = camera): FlatCamera => ({
    ...from,
    x: from.x - x / worldWidth(from.zoom),
    y: from.y - y / worldWidth(from.zoom),
  });
  /** Comes nearer while what lies under a point stays there. */
  const zoomAt = (at: Flat, growth: number): FlatCamera => {
    const zoom = within(camera.zoom + growth, ZOOMS.least, ZOOMS.most);
    return pan(at.x, at.y, { ...pan(-at.x, -at.y), zoom });
  };

  const glideTo = (target: FlatCamera, duration: number) => {
    stop();
    const from = camera;
    const began = performance.now();
    const far = target.x - from.x;
    // The nearer way round the world.
    const x = far - Math.round(far);
    const step = () => {
      const share = duration > 0 ? within((performance.now() - began) / duration, 0, 1) : 1;
      const eased = 1 - (1 - share) ** 3;
      set({
        x: from.x + x * eased,
        y: from.y + (target.y - from.y) * eased,
        zoom: from.zoom + (target.zoom - from.zoom) * eased,
      });
      if (share < 1) frame = requestAnimationFrame(step);
      else rest();
    };
    step();
  };

  const fingers = new Map<number, Flat>();
  let isDragging = false;
  let speed: Flat = { x: 0, y: 0 };
  let movedAt = 0;

  const grip = () => {
    const held = [...fingers.values()];
    const [a, b = a] = held;
    return { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, span: Math.hypot(a.x - b.x, a.y - b.y) };
  };

  return {
    getCamera: () => camera,
    getMiddle,
    moveTo: (to: MapCamera, duration: number) => glideTo({ ...toFlat(to), zoom: to.zoom }, duration),
    press(id: number, at: Flat) {
      stop();
      fingers.set(id, at);
      if (fingers.size === 1) isDragging = false;
      speed = { x: 0, y: 0 };
    },
    /** Tells whether the map follows the finger, which then no longer taps. */
    drag(id: number, at: Flat): boolean {
      const last = fingers.get(id);
      if (!last) return false;
      if (!isDragging && fingers.size === 1 && Math.hypot(at.x - last.x, at.y - last.y) < SLACK) return false;
      isDragging = true;
      const before = grip();
      fingers.set(id, at);
      const after = grip();
      const passed = Math.max(1, performance.now() - movedAt);
      movedAt += passed;
      speed = { x: (after.x - before.x) / passed, y: (after.y - before.y) / passed };
      set(pan(after.x - before.x, after.y - before.y));
      if (before.span > 0 && after.span > 0) set(zoomAt(after, Math.log2(after.span / before.span)));
      return true;
    },
    release(id: number) {
      if (!fingers.delete(id) || fingers.size > 0) return;
      if (!isDragging) return;
      const isFlung = performance.now() - movedAt < 50 && Math.hypot(speed.x, speed.y) > 0.2;
      if (isFlung) glideTo(pan(speed.x * GLIDE, speed.y * GLIDE), 2 * SHORT);
      else rest();
    },
    wasDragged: () => isDragging,
    turnWheel(at: Flat, growth: number) {
      stop();
      set(zoomAt(at, growth));
      rest(REST_AFTER);
    },
    comeNearer: (at: Flat, growth: number) => glideTo(zoomAt(at, growth), SHORT),
    step: (x: number, y: number) => glideTo(pan(-x * STEP, -y * STEP), SHORT),
    stop,
  };
}
