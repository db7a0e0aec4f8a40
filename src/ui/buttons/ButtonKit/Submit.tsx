import { StyleSheet } from 'react-native';

import { colors, spaces } from '@/ui/theme/theme';

import { Basis, type BasisProps } from './Basis';
import { Content } from './Content';
import { SIZE } from './sizes';

export interface SubmitProps extends Pick<
  BasisProps,
  'testID' | 'layout' | 'loading' | 'disabled' | 'onPress' | 'width' | 'disabledColor'
> {
  title?: string;
}

/** The green button that sends a form. */
export function Submit({ title, ...rest }: SubmitProps) {
  return (
    <Basis {...rest} color="#24b7a8" loaderColor="#fff" size={SIZE.MD} paddingHorizontal={spaces.xl}>
      <Content centered title={title} titleLayout={styles.title} />
    </Basis>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.white },
});
