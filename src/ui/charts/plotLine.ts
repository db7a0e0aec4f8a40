export interface Plot {
  /** Where each point lies. */
  places: { x: number; y: number }[];
  /** The smooth line through them, as the path of a drawing. */
  path: string;
  /** The values of the horizontal lines, from the lowest, and how high they lie. */
  grid: { value: number; y: number }[];
}

interface Box {
  left: number;
  /** From one point to the next. */
  step: number;
  top: number;
  height: number;
}

const SEGMENTS = 3;

/** Round numbers that a reader takes in at a glance: 1, 2, 2.5, 5 and their tenfolds. */
function roundUp(value: number): number {
  const power = 10 ** Math.floor(Math.log10(value));
  return ([1, 2, 2.5, 5].find((step) => step * power >= value * (1 - 1e-9)) ?? 10) * power;
}

function scaleOf(values: readonly number[]) {
  const low = Math.min(0, ...values);
  const high = Math.max(0, ...values);
  if (low === high) return { from: 0, step: 1 };
  let step = roundUp((high - low) / SEGMENTS);
  // With values below zero the lines still have to hold both ends.
  while (Math.floor(low / step) * step + step * SEGMENTS < high) step = roundUp(step * 1.01);
  return { from: Math.floor(low / step) * step, step };
}

/** Puts values into a box. The line between two points never leaves their heights, so it shows nothing that wasn't. */
export function plotLine(values: readonly number[], { left, step: gap, top, height }: Box): Plot {
  const { from, step } = scaleOf(values);
  const toY = (value: number) => top + height - ((value - from) / (step * SEGMENTS)) * height;
  const places = values.map((value, index) => ({ x: left + index * gap, y: toY(value) }));

  const path = places.reduce((drawn, { x, y }, index) => {
    if (index === 0) return `M${x},${y}`;
    const before = places[index - 1];
    const middle = (before.x + x) / 2;
    return `${drawn}C${middle},${before.y} ${middle},${y} ${x},${y}`;
  }, '');

  const grid = Array.from({ length: SEGMENTS + 1 }, (_, index) => {
    const value = from + step * index;
    return { value, y: toY(value) };
  });
  return { places, path, grid };
}
