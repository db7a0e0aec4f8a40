import { plotLine } from './plotLine';

const BOX = { left: 10, step: 20, top: 0, height: 300 };

test.each([
  ['sums of a week', [12400, 8150, 0, 21300], [0, 10000, 20000, 30000]],
  ['parts of one', [0.1, 0.28], [0, 0.1, 0.2, 0.3]],
  ['losses and gains', [-50, 120], [-100, 0, 100, 200]],
  ['only losses', [-30], [-30, -20, -10, 0]],
  ['nothing sold', [0, 0], [0, 1, 2, 3]],
  ['no points', [], [0, 1, 2, 3]],
])('%s stand between round lines', (_name, values, lines) => {
  const { grid, places } = plotLine(values, BOX);
  expect(grid.map(({ value }) => Number(value.toFixed(6)))).toEqual(lines);
  expect(places).toHaveLength(values.length);
  expect(places.every(({ y }) => y >= -1e-6 && y <= BOX.height + 1e-6)).toBe(true);
});

test('points stand at their distance, the higher value higher up', () => {
  expect(plotLine([0, 30], BOX).places).toEqual([
    { x: 10, y: 300 },
    { x: 30, y: 0 },
  ]);
});
