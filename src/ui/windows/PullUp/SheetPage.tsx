import { useContext, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';

import { SheetTitle } from './SheetTitle';

interface Props {
  title: string;
  children?: ReactNode;
  layout?: StyleProp<ViewStyle>;
}

/** What stands in a sheet: its title, and below it whatever the sheet is about. */
export const SheetPage = ({ title, children, layout }: Props) => (
  <View style={[styles.page, layout]}>
    <Text kind="h3" role="heading" nativeID={useContext(SheetTitle)}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({ page: { paddingHorizontal: spaces.l, gap: spaces.m } });
