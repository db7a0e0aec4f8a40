import { useState, type ReactElement, type ReactNode } from 'react';
import { Keyboard, StyleSheet, type RefreshControlProps } from 'react-native';

import { lookAgain } from '@/store/changes/lookAgain';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Screen } from '@/ui/screens/Screen';
import { BottomBar } from '@/ui/sections/BottomBar';
import { UnsureChange } from '@/ui/states/UnsureChange';
import { Text } from '@/ui/texts/Text';
import { rem, spaces } from '@/ui/theme/theme';

interface Props {
  title: string;
  /** It isn't known whether the order was sent, and nobody can be asked. */
  isUnsure?: boolean;
  children: ReactNode;
  /** The way on, always in sight unless somebody types. */
  button?: ReactNode;
  refreshControl?: ReactElement<RefreshControlProps>;
}

/** A step of the merch form. */
export function StepScreen({ title, isUnsure, children, button, refreshControl }: Props) {
  const [isKeyboardShown, setKeyboardShown] = useState(false);
  const followKeyboard = (isShown: boolean) => {
    setKeyboardShown(isShown);
    // Android closes its keyboard and leaves the field in use, which counts a quantity only once it is left.
    if (!isShown) Keyboard.dismiss();
  };
  return (
    <Screen edges={EDGES}>
      <KeyboardAwareScrollView
        extraScrollHeight={rem(8)}
        onKeyboardChange={followKeyboard}
        refreshControl={refreshControl}
        contentContainerStyle={styles.content}
      >
        <Text kind="h1" role="heading">
          {title}
        </Text>
        {isUnsure && <UnsureChange onRetry={lookAgain} />}
        {children}
      </KeyboardAwareScrollView>
      {!!button && !isKeyboardShown && <BottomBar style={styles.foot}>{button}</BottomBar>}
    </Screen>
  );
}

/** The header keeps clear of the top. */
const EDGES = ['bottom'] as const;

const styles = StyleSheet.create({
  content: { gap: spaces.l, paddingHorizontal: spaces.l, paddingTop: spaces.s, paddingBottom: spaces.xl },
  foot: { flexDirection: 'column', gap: spaces.s },
});
