/** The colours that all pictures share. */
export const palette = {
  teal: '#24B7A8',
  deepTeal: '#17877c',
  mist: '#e3f6f3',
  orange: '#ff7a2a',
  peach: '#ffd9c2',
  rose: '#ff9a8b',
  sun: '#ffc24b',
  ink: '#3b4a54',
  paper: '#fff',
  shade: '#d5dde1',
} as const;
