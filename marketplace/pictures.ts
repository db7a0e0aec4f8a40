import { GOODS } from './goodsPictures';

const PETALS = ['#f28da6', '#f6b36b', '#e5586f', '#b79be8', '#f7d25c', '#ff9f8a', '#8fb7f0', '#fbe6ea'];
const GROUNDS = ['#f5efe6', '#e9f1ea', '#f1ecf7', '#fdf1ee', '#eaf2f6'];
const SKINS = ['#f2c9a5', '#d9a47a', '#a8714b', '#f7d9c0'];
const HAIRS = ['#3b2a20', '#7b4a26', '#d9a441', '#5b5b66', '#a33b2a'];
const SIZE = 400;

/** The same name always gives the same numbers, so a picture never changes under its address. */
function numbersFrom(name: string) {
  let state = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);
  const next = () => {
    state = (state * 1664525 + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
  const pick = <T>(items: T[]) => items[Math.floor(next() * items.length)];
  return { next, pick };
}

type Numbers = ReturnType<typeof numbersFrom>;

const frame = (ground: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${SIZE} ${SIZE}" width="${SIZE}" height="${SIZE}">` +
  `<rect width="${SIZE}" height="${SIZE}" fill="${ground}"/>${content}</svg>`;

function drawFlower(x: number, y: number, size: number, { pick, next }: Numbers): string {
  const color = pick(PETALS);
  const count = 6 + Math.floor(next() * 4);
  const turn = next() * 60;
  const petals = Array.from({ length: count }, (_, index) => {
    const angle = turn + (360 / count) * index;
    const shape = `cx="0" cy="${-size * 0.6}" rx="${size * 0.34}" ry="${size * 0.55}"`;
    return `<ellipse ${shape} transform="rotate(${angle.toFixed(1)})"/>`;
  });
  return (
    `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)})">` +
    `<g fill="${color}" stroke="#fff" stroke-opacity=".5" stroke-width="2">${petals.join('')}</g>` +
    `<circle r="${size * 0.26}" fill="#f6d365"/><circle r="${size * 0.12}" fill="#c98b2b"/></g>`
  );
}

function drawBouquet(numbers: Numbers): string {
  const { next, pick } = numbers;
  const heads = Array.from({ length: 9 }, (_, index) => {
    const angle = (index / 8) * Math.PI * 2;
    const reach = index === 8 ? 0 : 78 + next() * 18;
    return { x: 200 + Math.cos(angle) * reach, y: 155 + Math.sin(angle) * reach * 0.75 };
  });
  const stems = heads.map(({ x, y }) => `M${x.toFixed(0)} ${y.toFixed(0)}Q200 260 200 330`).join('');
  const leaves = heads
    .map(({ x, y }) => `<circle cx="${x + (x - 200) * 0.35}" cy="${y + 14}" r="24"/>`)
    .join('');
  const paper = pick(['#e8d3bd', '#f4f0ea', '#dfe7e0', '#f3d9dc']);
  return frame(
    pick(GROUNDS),
    `<g fill="#7fa37a">${leaves}</g><path d="${stems}" stroke="#5f8a5b" stroke-width="5" fill="none"/>` +
      heads.map(({ x, y }) => drawFlower(x, y, 40 + next() * 12, numbers)).join('') +
      `<path d="M105 215Q200 285 295 215L226 375H174Z" fill="${paper}"/>` +
      `<path d="M105 215Q200 285 295 215L262 292Q200 325 138 292Z" fill="#fff" fill-opacity=".35"/>` +
      `<path d="M168 322h64v13h-64z" fill="${pick(PETALS)}"/>`,
  );
}

function drawPortrait({ pick, next }: Numbers): string {
  const skin = pick(SKINS);
  const hair = pick(HAIRS);
  const hairLength = 150 + next() * 130;
  return frame(
    pick(['#cfe3d6', '#f3d9c9', '#d5dcf2', '#f2e3b8']),
    `<rect x="112" y="88" width="176" height="${hairLength}" rx="84" fill="${hair}"/>` +
      `<path d="M60 400q0-112 140-112t140 112z" fill="${pick(['#4c7a67', '#c25b4e', '#44567c', '#8b6aa8'])}"/>` +
      `<rect x="172" y="240" width="56" height="72" rx="28" fill="${skin}"/>` +
      `<ellipse cx="200" cy="182" rx="66" ry="80" fill="${skin}"/>` +
      `<path d="M130 178q8-92 74-92t68 92q-30-46-72-50-44 4-70 50z" fill="${hair}"/>` +
      `<g fill="#2d2320"><circle cx="176" cy="186" r="6"/><circle cx="224" cy="186" r="6"/></g>` +
      `<path d="M176 220q24 20 48 0" stroke="#8f3f3a" stroke-width="5" fill="none" stroke-linecap="round"/>`,
  );
}

function drawLogo(numbers: Numbers): string {
  return frame(
    '#2f5d50',
    drawFlower(200, 190, 92, numbers) +
      `<path d="M200 270q-6 60-50 82M200 270q10 46 56 60" stroke="#a9cdb6" stroke-width="9" fill="none"/>`,
  );
}

/** Streets, a park, and somebody on the way. */
function drawMap({ next }: Numbers): string {
  const streets = Array.from({ length: 9 }, (_, index) => {
    const from = index * 50 + next() * 20;
    return `M${from.toFixed(0)} 0L${(from + next() * 60 - 30).toFixed(0)} 400M0 ${from.toFixed(0)}L400 ${(from + 25).toFixed(0)}`;
  });
  const [x, y] = [140 + next() * 120, 140 + next() * 120];
  return frame(
    '#f1eee6',
    `<rect x="${(next() * 250).toFixed(0)}" y="60" width="110" height="80" rx="12" fill="#cfe3c4"/>` +
      `<path d="${streets.join('')}" stroke="#fff" stroke-width="11" fill="none"/>` +
      `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="26" fill="#6a93d2" fill-opacity=".25"/>` +
      `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="11" fill="#6a93d2" stroke="#fff" stroke-width="4"/>`,
  );
}

const DRAWINGS: Record<string, (numbers: Numbers) => string> = {
  portrait: drawPortrait,
  logo: drawLogo,
  map: drawMap,
};

for (const [name, draw] of Object.entries(GOODS)) {
  DRAWINGS[name] = (numbers) => frame(numbers.pick(GROUNDS), draw(numbers));
}

/** A name's first word chooses what is drawn: "portrait-3.svg", "cake-2.svg", "logo-peony.svg", else a bouquet. */
export function drawPicture(name: string): string {
  const draw = DRAWINGS[name.split('-')[0]] ?? drawBouquet;
  return draw(numbersFrom(name));
}
