import type { ReactNode } from 'react';

import { Text } from '@/ui/texts/Text';
import { colors, rem } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

interface Props {
  children: ReactNode;
  onPress: () => void;
  testID?: string;
}

/** A line of text that can be pressed. */
export function TextLink({ children, onPress, testID }: Props) {
  return (
    <Touchable role="link" onPress={onPress} testID={testID} feedback="fade" height={rem(1.4)}>
      <Text color={colors.greenText} bold>
        {children}
      </Text>
    </Touchable>
  );
}
