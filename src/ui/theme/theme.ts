import { Dimensions, Platform, StyleSheet } from 'react-native';

import './lazyStyles';
import { readTextScale } from './readTextScale';

/** On a wide window the app stands in a column of this width, and sizes are taken from the column. */
const COLUMN_WIDTH = 414;
const WIDEST_PHONE = 600;

const window = Dimensions.get('window');

/** The space that the app has, as it was at the start: sizes don't follow later resizing. */
export const screen = {
  width: window.width > WIDEST_PHONE ? COLUMN_WIDTH : window.width,
  height: window.height,
};

const REM = Math.round(screen.width * 0.046875);

/** The app's measure: nearly all sizes are multiples of it. */
export const rem = (count: number) => REM * count;
/** Sizes that follow the height and the width of the screen. */
export const hm = (count: number) => (screen.height / 544) * count;
export const wm = (count: number) => (screen.width / 320) * count;

export const hairline = StyleSheet.hairlineWidth;

export const colors = {
  light: '#e6e6e6',
  lightOrange: '#fe8c41',
  brown: '#be6931',
  yellow: '#fea110',
  blue: '#1d72c7',
  lightBlue: '#5583C9',
  /** The main accent. */
  green: '#24B7A8',
  orange: '#f60',
  orangeMild: '#feb943',
  orangeGradientStart: '#fea110',
  orangeGradientStop: '#ff6200',
  white: '#fff',
  /** The colour of text: a dark grey. */
  black: '#484848',
  gray: '#ccc',
  red: '#ff0000',
  mildBrown: '#cc6633',
  primary: '#fff',
  default: '#040404',
  disabled: '#a4a2a4',
  info: '#369',
  navbar: '#f5f5f5',
  native: '#0d6dce',
  mildGray: '#999999',
  buttonPrimary: '#f60',
  buttonDefault: '#fff',
  buttonDisabled: '#e7e5e7',
  /** The accent where it is text on white: dark enough to read in the sun. */
  greenText: '#12796f',
  /** The same for brown. */
  brownText: '#a9571f',
  /** Text that only accompanies another one: readable on every ground of the app. */
  quietText: '#5c6666',
  /** The words of what can't be pressed now. */
  disabledText: '#7d8787',
  /** The ground of an order that waits for its answer. */
  newOrder: '#fd7d7d',
  /** What failed or destroys. */
  error: '#d5311f',
  /** Lines and borders that only divide. */
  line: '#dfe3e3',
  /** The edge of a field, and its label, which also stands in the empty field. */
  fieldLine: '#c9d0d0',
  label: '#687272',
  /** A quiet ground for fields and chips. */
  ground: '#f4f7f7',
  /** Behind segments, of which the chosen one is white. */
  segmentGround: '#eceff0',
  /** The edge of a mark that isn't set. */
  markLine: '#a9b4b4',
  /** A dot, a track or a star that isn't lit. */
  unlit: '#DDDDDD',
  /** What a button is filled with while its form is incomplete. */
  disabledGround: '#E3E3E3',
  /** Icons that only accompany: a help mark, a ring that turns. */
  quietIcon: '#BFBFBF',
  /** Something new waits here. */
  unread: '#FF7E15',
  /** The dots of a loader. */
  loader: '#fd7720',
  /** A change for the worse, a bad rating. */
  negative: '#FF515C',
  /** Behind what one has written oneself. */
  ownMessage: '#d8f0ec',
  /** Grounds behind what is chosen, what deserves a second look, and what failed. */
  chosenGround: '#e9f6f4',
  warningGround: '#fff3ea',
  errorGround: '#fdeceb',
} as const;

/** A browser that lacks the font takes the nearest one that it has. */
export const fontFamily =
  Platform.OS === 'web' ? '"Noto Sans", "Open Sans", system-ui, sans-serif' : 'Noto Sans';

/** By how much a row of fixed height grows for its texts. */
export const textScale = readTextScale(fontFamily);
/** For what keeps its size, an icon in its frame for instance: a browser enlarges that, too, and it has to be taken back. */
export const asAsked = Platform.OS === 'web' ? 1 / textScale : 1;

export const fontSizes = {
  button: rem(1),
  largeButton: rem(1.1333),
  h1: rem(1.5557),
  h2: rem(1),
  h3: rem(1.25),
  d1: rem(1),
  d2: rem(0.8667),
  d3: rem(0.7467),
} as const;

/** The distances between and inside things: no others. */
export const spaces = {
  xs: rem(0.25),
  s: rem(0.5),
  m: rem(0.75),
  l: rem(1),
  xl: rem(1.5),
  xxl: rem(2),
} as const;

export const radii = {
  button: rem(0.2667),
  field: rem(0.4),
  card: rem(0.6),
  sheet: rem(1),
} as const;

export const sizes = {
  buttonHeight: rem(2.4),
  /** The smallest thing that a wet finger hits. */
  touch: 44,
  /** The width of a content column, and of a narrower one. */
  column: '95.55%',
  narrowColumn: '90.625%',
  columnPadding: rem(0.5),
} as const;
