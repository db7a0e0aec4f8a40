import { worldWidth, type Flat } from './projection';

/**
 * A town that exists nowhere, drawn from nothing but coordinates: the same place always looks the same, and no picture
 * has to be fetched. Streets divide the world in two again and again, so zooming in adds smaller ones between those
 * that are there.
 */

const COLORS = {
  ground: '#f4f2ee',
  building: '#eae6df',
  park: '#d3e8cd',
  wood: '#dfecd8',
  water: '#b4d8e7',
  street: '#ffffff',
  kerb: '#e1ddd5',
  road: '#fbe3a6',
  roadKerb: '#ecd08a',
};

/** Lengths are points of the screen at this zoom, where one of them is about a metre. */
const OWN_ZOOM = 17;
/** The smallest block, and how often it was halved out of the largest. */
const BLOCK = 110;
const LEVELS = 18;
/** Streets nearer to each other than this aren't drawn. */
const NARROWEST = 26;
/** Parks of this size and less interrupt the streets; larger woods lie under them. */
const LARGEST_PARK = 3;
const BRIDGES_FROM = 3;

interface Street {
  at: number;
  /** How often two neighbouring smallest blocks had to be joined to reach the next street of its kind. */
  level: number;
  index: number;
}

export interface View extends Flat {
  zoom: number;
  width: number;
  height: number;
}

const fade = (value: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (value - from) / (to - from)));

/** Between 0 and 1, always the same for the same numbers. */
function chance(a: number, b: number, c = 0): number {
  let hash = Math.imul(a | 0, 374761393) ^ Math.imul(b | 0, 668265263) ^ Math.imul(c | 0, 974634777);
  hash = Math.imul(hash ^ (hash >>> 13), 1274126177);
  hash = Math.imul(hash ^ (hash >>> 16), 2246822519);
  return ((hash ^ (hash >>> 15)) >>> 0) / 2 ** 32;
}

/** The streets of one direction between two places, in their order. */
function streetsBetween(from: number, to: number, smallest: number, seed: number): Street[] {
  const streets: Street[] = [];
  const size = 2 ** LEVELS;
  const halve = (left: Street, right: Street, level: number) => {
    if (level < smallest || right.at < from || left.at > to) return;
    const index = (left.index + right.index) / 2;
    const share = 0.38 + 0.24 * chance(index, level, seed);
    const middle = { at: left.at + (right.at - left.at) * share, level, index };
    halve(left, middle, level - 1);
    streets.push(middle);
    halve(middle, right, level - 1);
  };
  const whole = size * BLOCK;
  for (let turn = Math.floor(from / whole); turn * whole <= to; turn++) {
    const left = { at: turn * whole, level: LEVELS, index: turn * size };
    const right = { at: left.at + whole, level: LEVELS, index: left.index + size };
    streets.push(left);
    halve(left, right, LEVELS - 1);
  }
  return streets;
}

/** Bends that keep the streets from looking ruled: how long each is, and how far it goes. */
const BENDS = [
  [1100, 44],
  [7300, 330],
  [61000, 2700],
] as const;

const bend = (along: number, across: number, phase: number) =>
  BENDS.reduce((sum, [length, reach]) => {
    const turn = along / length + phase;
    return sum + reach * Math.sin(turn + Math.sin(across / length / 1.7));
  }, 0);

const bent = ({ x, y }: Flat): Flat => ({ x: x + bend(y, x, 0.4), y: y + bend(x, y, 2.1) });

/** The place that `bent` brings here. */
function straightened(place: Flat): Flat {
  let guess = place;
  for (let step = 0; step < 12; step++) {
    const now = bent(guess);
    guess = { x: guess.x + place.x - now.x, y: guess.y + place.y - now.y };
  }
  return guess;
}

export function drawScenery(canvas: CanvasRenderingContext2D, view: View) {
  const scale = 2 ** (view.zoom - OWN_ZOOM);
  const world = worldWidth(OWN_ZOOM);
  const middle = { x: view.x * world, y: view.y * world };
  const home = straightened(middle);
  // The bends may bring in what lies a little outside.
  const reach = {
    x: (view.width * 0.5 + view.height * 0.3) / scale,
    y: (view.height * 0.5 + view.width * 0.3) / scale,
  };
  const [left, right] = [home.x - reach.x, home.x + reach.x];
  const [top, bottom] = [home.y - reach.y, home.y + reach.y];

  const smallest = Math.max(0, Math.ceil(Math.log2(NARROWEST / (BLOCK * scale))));
  const columns = streetsBetween(left, right, smallest, 1);
  const rows = streetsBetween(top, bottom, smallest, 2);
  const spacing = (level: number) => BLOCK * 2 ** level * scale;

  const put = (x: number, y: number): [number, number] => {
    const place = bent({ x, y });
    return [(place.x - middle.x) * scale + view.width / 2, (place.y - middle.y) * scale + view.height / 2];
  };
  const stride = 48 / scale;
  const trace = (fromX: number, fromY: number, toX: number, toY: number, isFirst = true) => {
    const steps = Math.max(1, Math.ceil(Math.max(Math.abs(toX - fromX), Math.abs(toY - fromY)) / stride));
    for (let step = isFirst ? 0 : 1; step <= steps; step++) {
      const [x, y] = put(fromX + ((toX - fromX) * step) / steps, fromY + ((toY - fromY) * step) / steps);
      if (isFirst && step === 0) canvas.moveTo(x, y);
      else canvas.lineTo(x, y);
    }
  };
  const box = (x1: number, y1: number, x2: number, y2: number) => {
    trace(x1, y1, x2, y1);
    trace(x2, y1, x2, y2, false);
    trace(x2, y2, x1, y2, false);
    trace(x1, y2, x1, y1, false);
  };

  /** Calls for each block in sight between streets of this level and above. */
  const eachBlock = (level: number, call: (x1: Street, y1: Street, x2: Street, y2: Street) => void) => {
    const across = columns.filter((street) => street.level >= level);
    const down = rows.filter((street) => street.level >= level);
    for (let x = 1; x < across.length; x++) {
      if (across[x].at < left || across[x - 1].at > right) continue;
      for (let y = 1; y < down.length; y++) {
        if (down[y].at < top || down[y - 1].at > bottom) continue;
        call(across[x - 1], down[y - 1], across[x], down[y]);
      }
    }
  };
  /** The part of a block that is in sight: some are as large as a country. */
  const boxInSight = (x1: Street, y1: Street, x2: Street, y2: Street) =>
    box(Math.max(x1.at, left), Math.max(y1.at, top), Math.min(x2.at, right), Math.min(y2.at, bottom));

  const fillBlocks = (level: number, color: string, share: number) => {
    canvas.beginPath();
    eachBlock(level, (x1, y1, x2, y2) => {
      if (chance(x1.index, y1.index, level + 40) < share) boxInSight(x1, y1, x2, y2);
    });
    canvas.fillStyle = color;
    canvas.fill();
  };

  const drawBuildings = () => {
    canvas.beginPath();
    eachBlock(0, (x1, y1, x2, y2) => {
      const gap = 13;
      const [width, height] = [x2.at - x1.at - 2 * gap, y2.at - y1.at - 2 * gap];
      if (width < 12 || height < 12) return;
      const count = 1 + Math.floor(chance(x1.index, y1.index, 7) * 3);
      for (let house = 0; house < count; house++) {
        const depth = 0.55 + 0.45 * chance(x1.index + house, y1.index, 8);
        const x = x1.at + gap + (width / count) * house;
        box(x, y1.at + gap, x + width / count - 5, y1.at + gap + height * depth);
      }
    });
    canvas.fillStyle = COLORS.building;
    canvas.fill();
  };

  const stroke = (color: string, width: number) => {
    canvas.strokeStyle = color;
    canvas.lineWidth = width;
    canvas.stroke();
  };

  const drawStreets = (level: number) => {
    const gap = spacing(level);
    canvas.beginPath();
    columns.forEach((street) => street.level === level && trace(street.at, top, street.at, bottom));
    rows.forEach((street) => street.level === level && trace(left, street.at, right, street.at));
    const importance = fade(Math.log2(gap), 8, 9.5);
    const real = (9 + 2.5 * Math.min(level, 5)) * scale;
    const width = Math.max(1.2 + 2.4 * importance, Math.min(real, 30));
    canvas.globalAlpha = fade(gap, NARROWEST, NARROWEST * 1.7);
    stroke(COLORS.kerb, width + 1.6);
    stroke(COLORS.street, width);
    canvas.globalAlpha = level < BRIDGES_FROM ? 0 : importance;
    if (canvas.globalAlpha > 0) {
      stroke(COLORS.roadKerb, width + 1.6);
      stroke(COLORS.road, width);
    }
    canvas.globalAlpha = 1;
  };

  /** Rivers run from north to south: how far from each other, and how wide. */
  const drawRivers = (apart: number, wide: number) => {
    canvas.globalAlpha = fade(apart * scale, 160, 320);
    if (canvas.globalAlpha === 0) return;
    canvas.beginPath();
    for (let river = Math.floor(left / apart) - 1; river * apart < right + apart; river++) {
      const course = (river + 0.3 + 0.4 * chance(river, apart)) * apart;
      const winding = (y: number) =>
        course + apart * 0.12 * Math.sin(y / apart / 0.31) + apart * 0.03 * Math.sin(y / apart / 0.07);
      for (let y = top; y <= bottom + stride; y += stride / 2) {
        const [x, down] = put(winding(y), y);
        if (y === top) canvas.moveTo(x, down);
        else canvas.lineTo(x, down);
      }
    }
    stroke(COLORS.water, Math.max(2.5, wide * scale));
    canvas.globalAlpha = 1;
  };

  canvas.lineJoin = 'round';
  canvas.fillStyle = COLORS.ground;
  canvas.fillRect(0, 0, view.width, view.height);

  for (let level = Math.max(smallest, LARGEST_PARK + 1); level < LEVELS; level++) {
    const alpha = Math.min(fade(spacing(level), 60, 110), 1 - fade(spacing(level), 240, 460));
    if (alpha === 0) continue;
    canvas.globalAlpha = alpha;
    fillBlocks(level, COLORS.wood, 0.08);
    canvas.globalAlpha = 1;
  }
  if (smallest === 0) {
    canvas.globalAlpha = fade(scale, 0.35, 0.6);
    if (canvas.globalAlpha > 0) drawBuildings();
    canvas.globalAlpha = 1;
  }
  let hasRivers = false;
  for (let level = smallest; level <= LEVELS; level++) {
    if (level <= LARGEST_PARK) {
      // Some blocks were never divided.
      if (level > smallest) fillBlocks(level, COLORS.ground, level === 1 ? 0.16 : 0.03);
      fillBlocks(level, COLORS.park, 0.05);
    }
    if (level >= BRIDGES_FROM && !hasRivers) {
      hasRivers = true;
      drawRivers(9000, 75);
      drawRivers(290000, 170);
    }
    drawStreets(level);
  }
}
