import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { dialogs } from '@/platform/dialogs';

import { ToggleSwitch } from './ToggleSwitch';

const press = () => fireEvent.press(screen.getByRole('switch'));
const isOn = () => screen.getByRole('switch').props.accessibilityState.checked;
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a change that the server refuses slides back once the owner knows', async () => {
  let answer = () => {};
  const save = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  render(<ToggleSwitch checked={false} onPress={save} />);
  press();
  expect(save).toHaveBeenCalledWith(true);
  expect(isOn()).toBe(true);
  await act(async () => answer());
  expect(isOn()).toBe(false);
});

test('it keeps the choice of an owner that answers later, and follows it', async () => {
  const { rerender } = render(<ToggleSwitch checked={false} onPress={() => undefined} />);
  press();
  await wait(5000);
  expect(isOn()).toBe(true);
  rerender(<ToggleSwitch checked onPress={() => undefined} />);
  rerender(<ToggleSwitch checked={false} onPress={() => undefined} />);
  expect(isOn()).toBe(false);
});

test('a trembling finger switches once', async () => {
  const onPress = jest.fn();
  render(<ToggleSwitch checked={false} onPress={onPress} />);
  press();
  await wait(500);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  await wait(501);
  press();
  expect(onPress).toHaveBeenLastCalledWith(false);
});

test('it asks before switching off, never before switching on', async () => {
  const onPress = jest.fn();
  render(<ToggleSwitch checked={false} onPress={onPress} askingModal={{ title: 'Close the shop?' }} />);
  press();
  expect(onPress).toHaveBeenCalledWith(true);
  await wait(1001);
  press();
  const [dialog] = dialogs.getQueue();
  expect(dialog.title).toBe('Close the shop?');
  expect(onPress).toHaveBeenCalledTimes(1);
  act(() => dialog.buttons[0].onPress?.());
  expect(onPress).toHaveBeenLastCalledWith(false);
  dialogs.close(dialog.id);
});
