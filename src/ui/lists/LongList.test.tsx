import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { LongList } from './LongList';

const renderItem = ({ item }: { item: string }) => <Text>{item}</Text>;
const keyOf = (item: string) => item;

/** A phone tells its list how high the screen and the rows are. */
function measure(list: string) {
  fireEvent(screen.getByTestId(list), 'layout', {
    nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 800 } },
  });
  fireEvent(screen.getByTestId(list), 'contentSizeChange', 390, 400);
}

test('a list asks for more at its last row, and without rows for nothing', () => {
  const onEndReached = jest.fn();
  const show = (data: string[]) => (
    <LongList
      data={data}
      keyExtractor={keyOf}
      renderItem={renderItem}
      rowHeight={100}
      onEndReached={onEndReached}
      ListEmptyComponent={<Text>Coming</Text>}
      testID="list"
    />
  );
  const { unmount } = render(show([]));
  measure('list');
  expect(onEndReached).not.toHaveBeenCalled();
  unmount();
  render(show(['a', 'b']));
  measure('list');
  expect(onEndReached).toHaveBeenCalledTimes(1);
});
