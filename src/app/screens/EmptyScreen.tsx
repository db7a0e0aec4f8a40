import { StyleSheet, View } from 'react-native';

import { colors } from '@/ui/theme/theme';

/** The page of a screen that isn't built yet. */
export function EmptyScreen() {
  return <View style={styles.page} />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
