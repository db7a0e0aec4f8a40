import { StyleSheet } from 'react-native';

import { rem, sizes, spaces } from '@/ui/theme/theme';

import { Button } from '../Button';

interface NavProps {
  title: string;
  /** The current route's name. */
  scene: string;
  disabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
}

/** The submit button in the right corner of a header. */
export const Nav = ({ scene, ...rest }: NavProps) => (
  <Button
    {...rest}
    kind="text"
    testID={`btn_nav_submit_${scene}`}
    paddingHorizontal={spaces.m}
    layout={styles.corner}
    titleLayout={styles.title}
  />
);

const styles = StyleSheet.create({
  corner: { minWidth: sizes.touch, minHeight: sizes.touch },
  title: { fontSize: rem(1), lineHeight: rem(1.3) },
});
