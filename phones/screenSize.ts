/** In points, as a usual phone has it. */
export const SCREEN = { width: 390, height: 844, insets: { top: 47, right: 0, bottom: 34, left: 0 } };
