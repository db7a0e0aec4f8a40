import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { rem } from '@/ui/theme';

interface Props {
  picture: ReactNode;
  title: string;
  text: string;
  /** The one thing to do, at the foot of the page. */
  button: ReactNode;
  /** Which page lies over which. */
  zIndex: number;
}

/** A page over everything else, that only its reason takes away. */
export function OverlayPage({ picture, title, text, button, zIndex }: Props) {
  return (
    <View style={[StyleSheet.absoluteFill, { zIndex }]} role="alert">
      <Screen style={styles.page}>
        <View style={styles.middle}>
          {picture}
          <Text kind="h3" bold centered>
            {title}
          </Text>
          <Text centered>{text}</Text>
        </View>
        {button}
      </Screen>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: rem(1) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: rem(1) },
});
