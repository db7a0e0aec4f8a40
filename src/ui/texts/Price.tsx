import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { formatPrice } from './formatPrice';
import { Text } from './Text';

interface Props {
  value: string | number | null | undefined;
  /** A currency's code. */
  currency?: string;
  bold?: boolean;
  layout?: StyleProp<TextStyle>;
}

/** An amount of money, on a line of its own. */
export function Price({ value, currency, bold, layout }: Props) {
  const text = formatPrice(value, currency);
  if (text === undefined) return null;
  return (
    <Text bold={bold} style={[styles.price, layout]}>
      {text}
    </Text>
  );
}

/** Whatever stands beside it gives way. */
const styles = StyleSheet.create({ price: { flexShrink: 0 } });
