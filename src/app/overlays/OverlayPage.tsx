import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/ui/screens/Screen';
import { Text } from '@/ui/texts/Text';
import { rem } from '@/ui/theme/theme';
import { TopWindow } from '@/ui/windows/TopWindow';

interface Props {
  picture: ReactNode;
  title: string;
  text: string;
  /** The one thing to do, at the foot of the page. */
  button: ReactNode;
}

/** A page over everything else, sheets too, that only its reason takes away. */
export function OverlayPage({ picture, title, text, button }: Props) {
  return (
    <TopWindow label={title} onBack={stay}>
      <Screen style={styles.page}>
        {/* A browser moves the focus into a window: to what it says, not to its button. */}
        <View role="alert" tabIndex={-1} style={styles.middle}>
          {picture}
          <Text kind="h3" bold centered>
            {title}
          </Text>
          <Text centered>{text}</Text>
        </View>
        {button}
      </Screen>
    </TopWindow>
  );
}

const stay = () => undefined;

const styles = StyleSheet.create({
  page: { paddingHorizontal: rem(1) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: rem(1), outlineWidth: 0 },
});
