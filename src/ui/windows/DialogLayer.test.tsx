import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { dialogs } from '@/platform/dialogs';

import { DialogLayer } from './DialogLayer';

test('dialogs wait for each other, and two quick taps answer only one', () => {
  const refuse = jest.fn();
  render(<DialogLayer />);
  act(() => {
    dialogs.alert('Refuse the order?', undefined, [{ text: 'No' }, { text: 'Yes', onPress: refuse }]);
    dialogs.alert('Second');
  });
  expect(screen.queryByText('Second')).toBeNull();

  const yes = screen.getByRole('button', { name: 'Yes' });
  // Both taps come before anything is drawn again.
  act(() => {
    fireEvent.press(yes);
    fireEvent.press(yes);
  });
  expect(refuse).toHaveBeenCalledTimes(1);

  expect(screen.getByText('Second')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(screen.queryByText('Second')).toBeNull();
});

test('a touch beside a dialog dismisses it', () => {
  const onDismiss = jest.fn();
  const onPress = jest.fn();
  render(<DialogLayer />);
  act(() => dialogs.alert('Leave?', '', [{ text: 'Leave', onPress }], { onDismiss }));
  fireEvent.press(screen.getByTestId('dialog_ground', { includeHiddenElements: true }));
  expect(screen.queryByText('Leave?')).toBeNull();
  expect([onDismiss, onPress].map((mock) => mock.mock.calls.length)).toEqual([1, 0]);
});
