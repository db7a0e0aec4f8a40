type Numbers = { next: () => number; pick: <T>(items: T[]) => T };

const PASTELS = ['#f28da6', '#f6b36b', '#b79be8', '#8fb7f0', '#f7d25c', '#8ccfb4', '#ff9f8a'];

const list = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

function drawBalloons({ next, pick }: Numbers): string {
  const tops = Array.from({ length: 6 }, (_, index) => ({
    x: 95 + (index % 3) * 105 + next() * 16 - (index > 2 ? 26 : 0),
    y: index > 2 ? 185 + next() * 22 : 95 + next() * 20,
    color: pick(PASTELS),
  }));
  const strings = tops.map(({ x, y }) => `M${x.toFixed(0)} ${y.toFixed(0)}Q${x.toFixed(0)} 280 200 372`);
  return (
    `<path d="${strings.join('')}" stroke="#9a9a9a" stroke-width="2" fill="none"/>` +
    tops
      .map(
        ({ x, y, color }) =>
          `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)})"><path d="M-7 62h14l-7-10z" fill="${color}"/>` +
          `<ellipse rx="44" ry="54" fill="${color}"/>` +
          `<ellipse cx="-15" cy="-20" rx="9" ry="15" fill="#fff" opacity=".45"/></g>`,
      )
      .join('') +
    `<circle cx="200" cy="374" r="8" fill="${pick(PASTELS)}"/>`
  );
}

function drawCake({ next, pick }: Numbers): string {
  const cream = pick(['#fff6ea', '#fdeff2', '#f3ecff']);
  const layer = pick(['#8a5a3c', '#e8c28c', '#c9566b']);
  const drops = list(
    6,
    (index) => `<rect x="${92 + index * 37}" y="176" width="31" height="${34 + next() * 38}" rx="15"/>`,
  );
  const berries = list(
    7,
    (index) => `<circle cx="${110 + index * 30}" cy="${160 - (index % 2) * 9}" r="15"/>`,
  );
  return (
    `<ellipse cx="200" cy="332" rx="150" ry="18" fill="#d9d4cc"/>` +
    `<rect x="86" y="176" width="228" height="150" rx="16" fill="${layer}"/>` +
    `<path d="M86 244h228v16H86zM86 290h228v12H86z" fill="${cream}"/>` +
    `<g fill="${cream}"><rect x="86" y="166" width="228" height="34" rx="15"/>${drops}</g>` +
    `<g fill="${pick(['#d7374f', '#5b4b9a', '#e8743b'])}">${berries}</g>`
  );
}

function drawSweets({ pick }: Numbers): string {
  const sweets = list(12, (index) => {
    const x = 92 + (index % 4) * 72;
    const y = 112 + Math.floor(index / 4) * 80;
    const color = pick([...PASTELS, '#7b4a2f', '#5a3524', '#f4e3cf']);
    return (
      `<g transform="translate(${x} ${y})"><ellipse cy="15" rx="29" ry="15" fill="${color}"/>` +
      `<rect x="-27" y="-4" width="54" height="12" rx="6" fill="#fffaf0"/>` +
      `<ellipse cy="-10" rx="29" ry="16" fill="${color}"/><path d="M-16-16q12-8 24-5" stroke="#fff" stroke-width="3" fill="none" opacity=".6"/></g>`
    );
  });
  return `<rect x="44" y="56" width="312" height="288" rx="20" fill="#fff"/><rect x="54" y="66" width="292" height="268" rx="14" fill="${pick(['#efe3d6', '#e3ebe4', '#f5dfe3'])}"/>${sweets}`;
}

function drawPlant({ next, pick }: Numbers): string {
  const green = pick(['#4f8a5b', '#6aa26b', '#3f7a66']);
  const leaves = list(9, (index) => {
    const turn = -76 + index * 19 + next() * 8;
    const length = 118 + next() * 42;
    return `<path d="M0 0Q${(length / 3).toFixed(0)}-${(length / 2).toFixed(0)} 0-${length.toFixed(0)}Q-${(length / 3).toFixed(0)}-${(length / 2).toFixed(0)} 0 0" transform="rotate(${turn.toFixed(0)})"/>`;
  });
  const pot = pick(['#d98e6a', '#f2efe9', '#7c8fa3', '#e8c07a']);
  return (
    `<g transform="translate(200 252)" fill="${green}" stroke="#fff" stroke-opacity=".35" stroke-width="2">${leaves}</g>` +
    `<path d="M132 250h136l-17 112h-102z" fill="${pot}"/><rect x="124" y="238" width="152" height="28" rx="7" fill="${pot}"/>` +
    `<path d="M124 262h152" stroke="#000" stroke-opacity=".12" stroke-width="5"/>`
  );
}

function drawGift({ pick }: Numbers): string {
  const paper = pick(PASTELS);
  const ribbon = pick(['#fff', '#2f5d50', '#c0392f', '#f6d365']);
  return (
    `<rect x="90" y="178" width="220" height="168" rx="8" fill="${paper}"/>` +
    `<rect x="76" y="138" width="248" height="52" rx="8" fill="${paper}"/>` +
    `<path d="M76 184h248v6H76z" opacity=".12"/>` +
    `<path d="M182 138h36v208h-36z" fill="${ribbon}"/>` +
    `<path d="M200 138C140 30 66 92 200 138C334 92 260 30 200 138" fill="${ribbon}" stroke="#000" stroke-opacity=".1" stroke-width="3"/>` +
    `<circle cx="200" cy="134" r="15" fill="${ribbon}"/>`
  );
}

/** What a shop sells beside flowers, by the first word of the picture's name. */
export const GOODS: Record<string, (numbers: Numbers) => string> = {
  balloons: drawBalloons,
  cake: drawCake,
  gift: drawGift,
  plant: drawPlant,
  sweets: drawSweets,
};
