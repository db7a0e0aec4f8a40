import { StyleSheet } from 'react-native';

import { colors, rem, sizes, spaces } from '@/ui/theme/theme';

import { Text } from './bodies';
import { Main } from './Main';

interface NavProps {
  title: string;
  /** The current route's name. */
  scene?: string;
  disabled?: boolean;
  onPress?: () => void;
}

/** The submit button in the right corner of a header. */
export function Nav({ title, scene, disabled, onPress }: NavProps) {
  return (
    <Main
      notNative
      testID={`btn_nav_submit_${scene}`}
      title={title}
      disabled={disabled}
      onPress={onPress}
      primaryColor={colors.green}
      fontSize={rem(1)}
      layout={styles.corner}
      renderBody={Text}
    />
  );
}

const styles = StyleSheet.create({
  corner: { minWidth: sizes.touch, minHeight: sizes.touch, paddingHorizontal: spaces.m },
});
