import { useMemo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { InlineLink } from '../buttons/InlineLink';
import { splitLinks, type LinkRule } from './splitLinks';
import { Text, type TextProps } from './Text';

interface Props extends Omit<TextProps, 'children'> {
  children: string;
  /** What counts as a link, the more special first. */
  rules: readonly LinkRule[];
  linkStyle?: StyleProp<TextStyle>;
  /** A phone gives a press on a link to that alone, however long it is. */
  onLinkLongPress?: () => void;
}

/** A text in which the links can be pressed. */
export function LinkedText({ children, rules, linkStyle, onLinkLongPress, ...rest }: Props) {
  const parts = useMemo(() => splitLinks(children, rules), [children, rules]);
  return (
    <Text {...rest}>
      {parts.map(({ text, rule }, index) =>
        rule ? (
          <InlineLink
            key={index}
            onPress={() => rule.onPress(text)}
            onLongPress={onLinkLongPress}
            style={linkStyle}
          >
            {text}
          </InlineLink>
        ) : (
          text
        ),
      )}
    </Text>
  );
}
