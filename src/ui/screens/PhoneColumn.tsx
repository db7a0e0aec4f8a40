import { StyleSheet, View, type ViewProps } from 'react-native';

import { screen } from '../theme/theme';

/** On a wide window the app, and whatever lies over it, stands in a column as wide as a phone. */
export function PhoneColumn({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.column, style]} />;
}

const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', maxWidth: screen.width, alignSelf: 'center' },
});
