import { useCallback, type Ref } from 'react';
import { FlatList, View, type FlatListProps } from 'react-native';

import { screen } from '../theme/theme';

export interface LongListProps<Item> extends Omit<
  FlatListProps<Item>,
  'getItemLayout' | 'ItemSeparatorComponent' | 'numColumns'
> {
  ref?: Ref<FlatList<Item>>;
  /** Of every row: the list knows where each one lies without drawing it. */
  rowHeight: number;
  /** Between two rows. */
  gap?: number;
}

/**
 * Hundreds of rows of one height. The rows have to be `memo` components. One row is drawn at a time, so that a finger
 * never waits for a batch of them.
 */
export function LongList<Item>({ rowHeight, gap = 0, ...rest }: LongListProps<Item>) {
  const step = rowHeight + gap;
  const getLayout = useCallback(
    (_: unknown, index: number) => ({ length: rowHeight, offset: step * index, index }),
    [rowHeight, step],
  );
  const Gap = useCallback(() => <View style={{ height: gap }} />, [gap]);
  return (
    <FlatList
      initialNumToRender={Math.floor(screen.height / step)}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={30}
      windowSize={7}
      removeClippedSubviews={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      {...rest}
      getItemLayout={getLayout}
      ItemSeparatorComponent={gap ? Gap : undefined}
    />
  );
}
