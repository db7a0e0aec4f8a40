/** A figure as the server words it; a dash where its sums have gone wrong or it has none. */
export const showFigure = (value: string | number | null | undefined): string =>
  value == null || /^-?(Infinity|NaN)$/.test(String(value)) ? '–' : String(value);
