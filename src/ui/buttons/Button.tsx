import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { colors } from '../theme/theme';
import { Basis, type BasisProps } from './ButtonKit/Basis';
import { Content, type ContentProps } from './ButtonKit/Content';
import { SIZE } from './ButtonKit/sizes';

export interface ButtonLook {
  text?: string;
  ground?: string;
  border?: string;
  /** In place of a text that would vanish on the ground of a button that can't be pressed. */
  disabledText?: string;
}

const { white, black, green, greenText, gray, error, quietText, disabledText: faint } = colors;

const LOOKS = {
  /** The way ahead: one on a screen. */
  main: { text: white, ground: green, disabledText: quietText },
  /** Another way, beside the main one. */
  outlined: { text: greenText, border: greenText, disabledText: faint },
  /** Leaves things as they are. */
  quiet: { text: black, border: gray, disabledText: faint },
  /** Takes something away for good. */
  danger: { text: white, ground: error, disabledText: quietText },
  /** The two on a coloured ground or a photo. */
  light: { text: black, ground: white },
  lightOutlined: { text: white, border: white },
  /** Only words. */
  text: { text: greenText, disabledText: faint },
} satisfies Record<string, ButtonLook>;

export type ButtonKind = keyof typeof LOOKS;

export interface ButtonProps
  extends
    Pick<
      BasisProps,
      | 'testID'
      | 'layout'
      | 'loading'
      | 'disabled'
      | 'disabledColor'
      | 'width'
      | 'paddingHorizontal'
      | 'hidden'
      | 'interactive'
      | 'onPress'
    >,
    Pick<ContentProps, 'title' | 'subtitle' | 'subtitleLayout'> {
  kind?: ButtonKind;
  /** How high it is, and with it how large its text. */
  size?: keyof typeof SIZE;
  /** In place of a size's height. */
  height?: number;
  /** Stands before the title. */
  icon?: ReactNode;
  /** Colours that no kind has. */
  look?: ButtonLook;
  titleLayout?: StyleProp<TextStyle>;
  /** At the start of the button, not in its middle. */
  isAligned?: boolean;
}

/** The app's button. */
export function Button(props: ButtonProps) {
  const { kind = 'main', size = 'MD', look = LOOKS[kind], isAligned, icon, height = SIZE[size] } = props;
  const { title, subtitle, titleLayout, subtitleLayout, ...frame } = props;
  const { text, ground, border, disabledText }: ButtonLook = look;
  const color = { color: (props.disabled && disabledText) || text };
  return (
    <Basis
      // Words alone have no edge to keep away from.
      paddingHorizontal={border || ground ? undefined : 0}
      {...frame}
      size={height}
      outline={!!border}
      color={border ?? ground}
      backgroundColor={border && ground}
      loaderColor={text}
    >
      <Content
        centered={!isAligned}
        icon={icon}
        title={title}
        subtitle={subtitle}
        titleLayout={[color, titleLayout]}
        subtitleLayout={[color, subtitleLayout]}
      />
    </Basis>
  );
}
