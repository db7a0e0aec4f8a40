import { View } from 'react-native';

import { rem } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import type { BodyProps, ButtonBody } from './bodies';
import { SIZE } from './sizes';

export interface MainProps extends BodyProps {
  onPress?: () => void;
  renderBody?: ButtonBody;
  hidden?: boolean;
  /** Only drawn, doesn't answer touches. */
  notInteractive?: boolean;
  /** On Android: fades like elsewhere in place of the ripple. */
  notNative?: boolean;
  testID?: string;
}

/** Makes any body a button. */
export function Main({ onPress, renderBody, hidden, notInteractive, notNative, testID, ...look }: MainProps) {
  if (hidden) return null;
  const body = renderBody?.({ ...look, height: look.height ?? SIZE.MD, fontSize: look.fontSize ?? rem(1.2) });
  if (notInteractive) {
    return (
      <View testID={testID} style={{ width: look.width }}>
        {body}
      </View>
    );
  }
  return (
    <Touchable
      testID={testID}
      // While a spinner stands in for the title there is no other name to speak.
      aria-label={look.loading ? look.title : undefined}
      aria-busy={look.loading}
      disabled={look.loading || look.disabled}
      feedback={notNative ? 'fade' : 'ripple'}
      height={look.height ?? SIZE.MD}
      onPress={() => onPress?.()}
      style={{ width: look.width }}
    >
      {body}
    </Touchable>
  );
}
