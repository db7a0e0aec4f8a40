/** A figure as the server words it, and a dash where it has none. */
export const showFigure = (value: string | undefined): string => value ?? '–';
