import { PixelRatio } from 'react-native';

/** The largest that the phone's settings make a text: more would leave its row. */
export const MAX_TEXT_SCALE = 1.3;

/** By how much texts are larger than the app asks for. */
export const readTextScale = (_fontFamily: string) =>
  Math.min(MAX_TEXT_SCALE, Math.max(1, PixelRatio.getFontScale()));
