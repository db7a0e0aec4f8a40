import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { rem } from '@/ui/theme/theme';

import { Button, type ButtonProps } from '../Button';
import { Text, type BodyColors, type ButtonBody } from './bodies';

export interface MainProps
  extends
    BodyColors,
    Pick<ButtonProps, 'title' | 'loading' | 'width' | 'hidden' | 'layout' | 'testID' | 'onPress'> {
  renderBody?: ButtonBody;
  /** Draws the title in place of a text. */
  renderTitle?: () => ReactNode;
  height?: number;
  fontSize?: number;
  padding?: number;
  bold?: boolean;
  underline?: boolean;
  /** Only drawn, doesn't answer touches. */
  notInteractive?: boolean;
  textLayout?: StyleProp<TextStyle>;
}

/** A button whose colours, height and text the caller gives one by one. Whatever fits a kind is a `Button`. */
export function Main(props: MainProps) {
  const { renderBody = Text, renderTitle, height, fontSize = rem(1.2), padding, bold, underline } = props;
  const look = renderBody(props);
  return (
    <Button
      testID={props.testID}
      hidden={props.hidden}
      interactive={!props.notInteractive}
      loading={props.loading}
      disabled={props.disabled}
      // The body has chosen it already.
      disabledColor={look.border ?? look.ground ?? 'transparent'}
      look={look}
      height={height}
      width={props.width}
      paddingHorizontal={padding}
      layout={props.layout}
      onPress={props.onPress}
      title={renderTitle ?? props.title}
      titleLayout={[
        { fontSize, lineHeight: Math.round(fontSize * 1.3), fontWeight: bold ? 'bold' : 'normal' },
        underline && { textDecorationLine: 'underline' },
        props.textLayout,
      ]}
    />
  );
}
