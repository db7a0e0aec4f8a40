import { colors } from '@/ui/theme/theme';

import type { ButtonLook } from '../Button';

export interface BodyColors {
  primaryColor?: string;
  secondaryColor?: string;
  fontColor?: string;
  disabledColor?: string;
  disabledFontColor?: string;
  disabled?: boolean;
}

/** Makes a look of the colours that a caller gives to `Main`. */
export type ButtonBody = (colors: BodyColors) => ButtonLook;

export const Text: ButtonBody = ({ disabled, fontColor, primaryColor }) => ({
  text: disabled ? colors.mildGray : (fontColor ?? primaryColor),
});

export const Outline: ButtonBody = (given) => {
  const { disabled, disabledColor = colors.mildGray, primaryColor, secondaryColor, fontColor } = given;
  return {
    text: disabled ? disabledColor : (fontColor ?? primaryColor),
    border: disabled ? disabledColor : primaryColor,
    ground: secondaryColor,
  };
};

export const Default: ButtonBody = (given) => {
  const { disabled, primaryColor, secondaryColor, fontColor } = given;
  return disabled
    ? { text: given.disabledFontColor ?? colors.white, ground: given.disabledColor ?? colors.mildGray }
    : { text: fontColor ?? secondaryColor, ground: primaryColor };
};

export const Done: ButtonBody = (given) => Text({ ...given, primaryColor: colors.greenText });
