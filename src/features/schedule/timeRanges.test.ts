import { clearMorning, findNewRange, isFullDay, listTimes, moveEdge, type Edge } from './timeRanges';

type Hours = [from: number, to: number][];
const ranges = (hours: Hours) => hours.map(([from, to]) => ({ from, to }));
const EARLY: Hours = [
  [0, 600],
  [660, 900],
];

test.each<[string, Hours, number, Edge, [number, number]]>([
  ['a day ends half an hour before it would begin anew', [[0, 600]], 0, 'to', [30, 1410]],
  ['so does one of two parts', EARLY, 1, 'to', [690, 1410]],
  ['a later day ends at six in the morning', [[390, 600]], 0, 'to', [420, 1800]],
  ['the last part lasts half an hour at least', EARLY, 1, 'from', [630, 1380]],
  ['the first part keeps half an hour from the next', EARLY, 0, 'to', [30, 630]],
  ['and is itself half an hour long', EARLY, 0, 'from', [0, 600]],
])('%s', (_rule, hours, at, edge, limits) => {
  const offered = listTimes(ranges(hours), at, edge).map(({ value }) => value);
  expect([offered[0], offered.at(-1)]).toEqual(limits);
});

const parts = (count: number): Hours => Array.from({ length: count }, (_, at) => [at * 60, at * 60 + 30]);

test.each<[string, Hours, [number, number] | undefined]>([
  ['none to a closed day', [], undefined],
  ['four hours where there is room', [[540, 600]], [630, 870]],
  ['what is left of the day', [[0, 1290]], [1320, 1410]],
  ['half an hour as the last', [[0, 1350]], [1380, 1410]],
  ['none to a day with half an hour left', [[0, 1380]], undefined],
  ['a fifth', parts(4), [240, 480]],
  ['no sixth', parts(5), undefined],
])('a further part: %s', (_rule, hours, added) =>
  expect(findNewRange(ranges(hours))).toEqual(added && ranges([added])[0]),
);

test.each<[string, Hours, Edge, number, Hours]>([
  ['a day just short of a whole one stays', [[600, 1770]], 'from', 360, [[360, 1770]]],
  ['a whole one is cut', [[600, 1800]], 'from', 360, [[360, 1770]]],
  ['an end moves with a start that reaches it', [[540, 600]], 'from', 600, [[600, 630]]],
  [
    'what is left of the last part goes when it is too short',
    [
      [600, 1380],
      [1410, 1800],
    ],
    'from',
    0,
    [[0, 1380]],
  ],
  [
    'or begins earlier, where it can',
    [
      [600, 1320],
      [1380, 1800],
    ],
    'from',
    0,
    [
      [0, 1320],
      [1350, 1410],
    ],
  ],
])('an earlier start: %s', (_rule, hours, edge, value, expected) =>
  expect(moveEdge(ranges(hours), 0, edge, value)).toEqual(ranges(expected)),
);

test.each<[string, Hours, Hours]>([
  ['what begins as it ends stays', [[120, 600]], [[120, 600]]],
  ['what begins earlier is cut', [[90, 600]], [[120, 600]]],
  [
    'what ends with it goes, if more follows',
    [
      [60, 120],
      [540, 600],
    ],
    [[540, 600]],
  ],
  ['the only part lasts half an hour at least', [[60, 120]], [[120, 150]]],
])('a night until two: %s', (_rule, hours, expected) =>
  expect(clearMorning(ranges(hours), 120)).toEqual(ranges(expected)),
);

test.each<[Hours, boolean]>([
  [[[0, 1440]], true],
  [[[0, 1410]], false],
  [[[30, 1440]], false],
  [[], false],
])('%j is around the clock: %s', (hours, isFull) => expect(isFullDay(ranges(hours))).toBe(isFull));
