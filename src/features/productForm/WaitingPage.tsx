import { StyleSheet, View } from 'react-native';

import { Screen } from '@/ui/screens/Screen';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedScreen } from '@/ui/states/FailedScreen';

import { ProductHeader } from './ProductHeader';

interface Props {
  isLoading: boolean;
  onRetry: () => void;
}

/** In place of a step that can't be shown yet. The way back is there all the time. */
export const WaitingPage = ({ isLoading, onRetry }: Props) => (
  <Screen>
    <ProductHeader />
    {isLoading ? (
      <View style={styles.loading}>
        <DotsLoader />
      </View>
    ) : (
      <FailedScreen onRetry={onRetry} />
    )}
  </Screen>
);

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
