import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { AcceptCountdown } from './AcceptCountdown';

let changeAppState: (state: AppStateStatus) => void;

beforeEach(() => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    changeAppState = listener as typeof changeAppState;
    return { remove: jest.fn() };
  });
});
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
const minutesLeft = () => Number(/\d+/.exec(screen.getByTestId('order_countdown').props.children)?.[0]);

test('counts whole minutes, stays at zero, and starts anew with a new time or after a pause', () => {
  const { rerender } = render(<AcceptCountdown timeEnd={180} />);
  expect(minutesLeft()).toBe(3);
  pass(1);
  expect(minutesLeft()).toBe(2);

  // The same time again is no news.
  rerender(<AcceptCountdown timeEnd={180} />);
  expect(minutesLeft()).toBe(2);

  act(() => changeAppState('background'));
  act(() => changeAppState('active'));
  expect(minutesLeft()).toBe(3);

  pass(500);
  expect(minutesLeft()).toBe(0);
  rerender(<AcceptCountdown timeEnd={60} />);
  expect(minutesLeft()).toBe(1);
});
