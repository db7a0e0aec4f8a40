import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { dialogs } from '@/platform/dialogs';

import { DialogLayer } from './DialogLayer';
import { Provider, usePullUp } from './PullUp/context';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Until the second tap of a hurried finger can no longer come. */
const settle = () => act(() => jest.advanceTimersByTime(400));

test('dialogs wait for each other, and two quick taps answer only one', () => {
  const refuse = jest.fn();
  render(<DialogLayer />);
  act(() => {
    dialogs.alert('Refuse the order?', undefined, [{ text: 'No' }, { text: 'Yes', onPress: refuse }]);
    dialogs.alert('Second');
  });
  expect(screen.queryByText('Second')).toBeNull();

  settle();
  const yes = screen.getByRole('button', { name: 'Yes' });
  // Both taps come before anything is drawn again.
  act(() => {
    fireEvent.press(yes);
    fireEvent.press(yes);
  });
  expect(refuse).toHaveBeenCalledTimes(1);

  expect(screen.getByText('Second')).toBeTruthy();
  settle();
  fireEvent.press(screen.getByRole('button', { name: 'Ok' }));
  expect(screen.queryByText('Second')).toBeNull();
});

test('a touch beside a dialog dismisses it, but not the second tap on what opened it', () => {
  const onDismiss = jest.fn();
  const onPress = jest.fn();
  render(<DialogLayer />);
  act(() => dialogs.alert('Leave?', '', [{ text: 'Leave', onPress }], { onDismiss }));
  const touchBeside = () =>
    fireEvent.press(screen.getByTestId('dialog_ground', { includeHiddenElements: true }));
  touchBeside();
  expect(screen.getByText('Leave?')).toBeTruthy();
  settle();
  touchBeside();
  expect(screen.queryByText('Leave?')).toBeNull();
  expect([onDismiss, onPress].map((mock) => mock.mock.calls.length)).toEqual([1, 0]);
});

test('a dialog opens its window anew when a sheet comes up, or the sheet would cover it', () => {
  let sheets!: ReturnType<typeof usePullUp>;
  const Screen = () => {
    sheets = usePullUp();
    return <DialogLayer />;
  };
  render(<Screen />, { wrapper: Provider });
  act(() => dialogs.alert('Order 4521'));
  const first = screen.getByText('Order 4521');
  // What isn't drawn anew keeps its node.
  const isFirst = () => screen.getByText('Order 4521') === first;
  settle();
  expect(isFirst()).toBe(true);

  act(() => sheets.show('EDIT_FORM'));
  settle();
  expect(isFirst()).toBe(false);
});
