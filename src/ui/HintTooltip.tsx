import type { FC } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface HintTooltipProps {
  isVisible: boolean;
  /** A tap anywhere on the bubble. */
  onPress: () => void;
  text: string;
  /** Where the bubble's pointer is: `bottom` stands below what it points at, `top` above it. */
  position: 'top' | 'bottom';
  /** The place of the whole hint. */
  layout?: StyleProp<ViewStyle>;
  pointerLayout?: StyleProp<ViewStyle>;
  contentLayout?: StyleProp<ViewStyle>;
  hideClose?: boolean;
  /** Each change makes the bubble spring. */
  animationParam?: string | number;
}

/** A speech bubble that points at a control. */
export const HintTooltip: FC<HintTooltipProps> = () => null;
