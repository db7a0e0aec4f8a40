import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { getUserCurrency } from '@/store/userNew/selectors';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { formatPrice } from '@/ui/texts/formatPrice';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

interface Props extends Omit<ButtonProps, 'title'> {
  title: string;
  /** Stands at the end of the button, unless there is nothing to pay. */
  sum: number;
}

/** A button that says what the press comes to. */
export function PriceButton({ title, sum, ...button }: Props) {
  const price = formatPrice(sum, useAppSelector(getUserCurrency));
  return (
    <Button
      disabledColor={colors.disabledGround}
      {...button}
      title={sum ? <TitleAndPrice title={title} price={price} /> : title}
    />
  );
}

/** Receives the style that the button's size gives to its title. */
const TitleAndPrice = ({
  title,
  price,
  style,
}: {
  title: string;
  price?: string;
  style?: StyleProp<TextStyle>;
}) => (
  <View style={styles.row}>
    <Text style={[style, styles.title]}>{title}</Text>
    <Text style={[style, styles.price]}>{price}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  title: { flex: 1, textAlign: 'left' },
  price: { textAlign: 'right' },
});
