export type Gradient = readonly [start: string, end: string];

export const avatarGradients: readonly Gradient[] = [
  ['#F99094', '#FAD1B3'],
  ['#FF9A9E', '#FECFEE'],
  ['#E7AFF5', '#FF9AB8'],
  ['#E7AFF5', '#95AEED'],
  ['#809EEC', '#7EE0F5'],
  ['#81A3EE', '#72ECCF'],
  ['#64E2B5', '#CAECA8'],
  ['#EAF0A8', '#FFCAA4'],
  ['#FFC79F', '#F8A8A9'],
];

/** Of whoever works on an order. */
export const staffGradient = avatarGradients[3];

/** Past the ninth pair only the first eight come again. */
export const getGradient = (index: number): Gradient =>
  avatarGradients[index < avatarGradients.length ? index : index % 8];

/** One name always has the same colours. */
export const getGradientByString = (text: string): Gradient =>
  getGradient(text.split('').reduce((sum, unit) => sum + unit.charCodeAt(0), 0));
