/** The same hue at two thirds of its strength: how a control looks that can't be used now. */
export function fadeColor(color?: string): string {
  if (!color) return '#0000';
  if (/^#[\da-f]{3}$/i.test(color)) return `${color}a`;
  return /^#[\da-f]{6}$/i.test(color) ? `${color}aa` : color;
}
