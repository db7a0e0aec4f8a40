import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { rem } from '../theme/theme';
import { DotsLoader } from './DotsLoader';
import { FailedLoad } from './FailedLoad';
import { FailedScreen } from './FailedScreen';

interface Props {
  /** There is something to show from before. */
  isKnown: boolean;
  isLoading: boolean;
  /** What isn't known from before, a form say, stays as it is once it has come. */
  isLoaded: boolean;
  hasFailed: boolean;
  retry: () => void;
  /** The content reaches from edge to edge: what is told above it keeps its own distance. */
  isFlush?: boolean;
  children: ReactNode;
}

/**
 * What a screen shows of something that `useLoading` fetches: dots until it has come, or that it failed. What was there
 * before stays in its place while it is asked for anew.
 *
 *     <Loaded isKnown={title !== ''} {...useLoading(fetchPage())}>
 */
export function Loaded({ isKnown, isLoading, isLoaded, hasFailed, retry, isFlush, children }: Props) {
  if (!isKnown && !isLoaded && hasFailed) return <FailedScreen onRetry={retry} />;
  if (!isKnown && !isLoaded && isLoading) {
    return (
      <View style={styles.loading}>
        <DotsLoader />
      </View>
    );
  }
  return (
    <>
      {isKnown && hasFailed && (
        <FailedLoad onRetry={retry} layout={[styles.failed, !isFlush && styles.inset]} />
      )}
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', paddingTop: rem(3) },
  failed: { marginTop: rem(1) },
  inset: { marginHorizontal: 0 },
});
