import { Text } from '@/ui/texts/Text';
import { colors, rem } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

interface Props {
  children: string;
  onPress: () => void;
  testID?: string;
}

/** An address that opens on a map. It may take several lines. */
export const MapLink = ({ children, onPress, testID }: Props) => (
  <Touchable role="link" feedback="fade" height={rem(1.4)} onPress={onPress} testID={testID}>
    <Text color={colors.greenText} style={{ textDecorationLine: 'underline' }}>
      {children}
    </Text>
  </Touchable>
);
