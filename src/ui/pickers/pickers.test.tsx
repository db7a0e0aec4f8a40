import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { DayRangeCalendar } from './DayRangeCalendar';
import { DropdownSelect } from '../fields/DropdownSelect';
import { TimeOfDayPicker } from './TimeOfDayPicker';
import { WheelPicker } from './WheelPicker';

const metrics = {
  frame: { x: 0, y: 0, width: 320, height: 568 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const turn = (id: string, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getByTestId(id), 'accessibilityAction', { nativeEvent: { actionName } });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a wheel whose value is none of its items offers the first one as a choice still to be made', () => {
  const onChange = jest.fn();
  const items = [
    { value: 'a', label: '10:00' },
    { value: 'b', label: '11:00' },
  ];
  const { rerender } = render(
    <WheelPicker items={items} value="gone" placeholder="9:00" onChange={onChange} testID="wheel" />,
  );
  turn('wheel', 'decrement');
  expect(onChange).not.toHaveBeenCalled();
  turn('wheel', 'increment');
  expect(onChange).toHaveBeenLastCalledWith('a', 0);

  rerender(<WheelPicker items={items} value="a" placeholder="9:00" onChange={onChange} testID="wheel" />);
  expect(screen.queryByText('9:00', { includeHiddenElements: true })).toBeNull();
  turn('wheel', 'increment');
  expect(onChange).toHaveBeenLastCalledWith('b', 1);
});

test('a time of day moves by half hours, and is kept only when it is saved', () => {
  const changes = jest.fn();
  function Field() {
    const [time, setTime] = useState(600);
    const change = (minutes: number) => {
      changes(minutes);
      setTime(minutes);
    };
    return <TimeOfDayPicker value={time} minuteInterval={30} onChange={change} testID="time" />;
  }
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Field />
    </SafeAreaProvider>,
  );
  const turnOn = () => {
    fireEvent.press(screen.getByTestId('time'));
    turn('wheel_hours', 'increment');
    turn('wheel_minutes', 'increment');
  };
  turnOn();
  fireEvent.press(screen.getByText('Cancel'));
  act(() => jest.advanceTimersByTime(500));
  expect(changes).not.toHaveBeenCalled();
  turnOn();
  fireEvent.press(screen.getByTestId('btn_time_save'));
  act(() => jest.advanceTimersByTime(500));
  expect(changes.mock.calls).toEqual([[690]]);
  expect(screen.getByText('11:30')).toBeTruthy();
});

test('a range of days begins with the earlier day and leaves out what is taken', () => {
  const onChange = jest.fn();
  const draw = (from?: string, to?: string) => (
    <DayRangeCalendar
      from={from}
      to={to}
      minDate="2030-05-06"
      isDayDisabled={(day) => day === '2030-05-20'}
      onChange={onChange}
    />
  );
  const press = (day: string) => fireEvent.press(screen.getByTestId(`day_2030-05-${day}`));
  const { rerender } = render(draw());
  press('05');
  press('20');
  expect(onChange).not.toHaveBeenCalled();
  press('10');
  expect(onChange).toHaveBeenLastCalledWith('2030-05-10');
  rerender(draw('2030-05-10'));
  press('08');
  expect(onChange).toHaveBeenLastCalledWith('2030-05-08');
  press('10');
  expect(onChange).toHaveBeenLastCalledWith('2030-05-10', '2030-05-10');
  rerender(draw('2030-05-10', '2030-05-12'));
  press('14');
  expect(onChange).toHaveBeenLastCalledWith('2030-05-14');
});

test('a dropdown takes the number 1 and the text "1" for two things', () => {
  const items = [{ value: '1', title: 'Passport' }];
  const { rerender } = render(
    <DropdownSelect placeholder="Document" items={items} selected={1} onPress={() => undefined} />,
  );
  expect(screen.queryByText('Passport')).toBeNull();
  rerender(<DropdownSelect placeholder="Document" items={items} selected="1" onPress={() => undefined} />);
  expect(screen.getByText('Passport')).toBeTruthy();
});
