import { StyleSheet, View } from 'react-native';

import { DotsLoader } from '@/ui/states/DotsLoader';
import { colors } from '@/ui/theme/theme';
import { useLasting } from '@/ui/time/useLasting';

/** What comes sooner needs no sign that it is coming. */
const PATIENCE = 200;

/** In place of a screen that a browser is still loading. */
export function ComingScreen() {
  const isSlow = useLasting(true, PATIENCE);
  return <View style={styles.page}>{isSlow && <DotsLoader />}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
