import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Button } from '../buttons/Button';
import { Text } from '../texts/Text';
import { colors, spaces } from '../theme/theme';

interface Props {
  picture?: ReactNode;
  title?: string;
  text?: string;
  /** What one can do about it. */
  button?: { title: string; onPress: () => void; testID?: string };
  layout?: StyleProp<ViewStyle>;
  testID?: string;
}

/** In the place of a list that has nothing to show. */
export const EmptyState = ({ picture, title, text, button, layout, testID }: Props) => (
  <View style={[styles.box, layout]} testID={testID}>
    {picture}
    {!!title && (
      <Text kind="h3" centered role="heading">
        {title}
      </Text>
    )}
    {!!text && (
      <Text centered color={colors.quietText}>
        {text}
      </Text>
    )}
    {button && <Button {...button} size="S" paddingHorizontal={spaces.xl} layout={styles.button} />}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: spaces.m, paddingVertical: spaces.xl, paddingHorizontal: spaces.xxl },
  button: { marginTop: spaces.s },
});
