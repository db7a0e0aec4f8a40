import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Screen } from '@/ui/screens/Screen';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { ProductHeader } from '../ProductHeader';

interface Props {
  /** Without it the parts of the page have titles of their own. */
  title?: string;
  /** What was chosen before. */
  text?: string;
  children: ReactNode;
}

/** One question on the way to a new product. */
export const WizardPage = ({ title, text, children }: Props) => (
  <Screen edges={EDGES}>
    <ProductHeader />
    <ScrollView contentContainerStyle={styles.content}>
      {!!title && (
        <View style={styles.head}>
          <Text kind="h1" role="heading">
            {title}
          </Text>
          {!!text && <Text color={colors.quietText}>{text}</Text>}
        </View>
      )}
      {children}
    </ScrollView>
  </Screen>
);

const EDGES = ['bottom'] as const;

const styles = StyleSheet.create({
  content: { paddingBottom: spaces.xl },
  head: { paddingHorizontal: spaces.l, paddingTop: spaces.s, paddingBottom: spaces.l, gap: spaces.xs },
});
