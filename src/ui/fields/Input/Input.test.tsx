import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { Input } from '.';
import { AmountInput } from './AmountInput';
import type { InputHandle } from './BaseInput';
import { PhoneInput } from './PhoneInput';

test('a form hears the cleaned text with the name of its field', () => {
  const onChange = jest.fn();
  render(<Input title="Holder" name="holder" cleanSpecialSymbols onChange={onChange} />);
  fireEvent.changeText(screen.getByLabelText('Holder'), 'A&B');
  expect(onChange).toHaveBeenCalledWith('AB', 'holder');
});

test('the search field can be emptied, and tells so after it is empty', () => {
  const calls: string[] = [];
  const field = (value: string) => (
    <Input.Search
      value={value}
      onChange={(text) => calls.push(`changed to "${text}"`)}
      onClear={() => calls.push('cleared')}
    />
  );
  render(field(''));
  expect(screen.getByPlaceholderText('Search')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
  screen.rerender(field('roses'));
  fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  expect(calls).toEqual(['changed to ""', 'cleared']);
});

test('the phone field groups its number behind a plus, and holds no letters', () => {
  const onChange = jest.fn();
  const { rerender } = render(<PhoneInput value="79123456789" onChange={onChange} />);
  expect(screen.getByDisplayValue('7 912 345 67 89')).toBeTruthy();
  expect(screen.getByText('+')).toBeTruthy();
  fireEvent.changeText(screen.getByDisplayValue('7 912 345 67 89'), '7 912 345x');
  expect(onChange).toHaveBeenCalledWith('7 912 345', undefined);
  fireEvent.changeText(screen.getByDisplayValue('7 912 345 67 89'), '7+34 600-11');
  expect(onChange).toHaveBeenLastCalledWith('34 60011', undefined);
  rerender(<PhoneInput skipPrefix value="" />);
  expect(screen.queryByText('+')).toBeNull();
  expect(screen.getByPlaceholderText('7 123 456 78 90')).toBeTruthy();
});

test('an amount that could mean two is offered in both writings', () => {
  const onChange = jest.fn();
  const { rerender } = render(<AmountInput title="Sum" value="1.200" name="sum" onChange={onChange} />);
  expect(screen.getByText('1.20')).toBeTruthy();
  fireEvent.press(screen.getByText('1200'));
  expect(onChange).toHaveBeenCalledWith('1200', 'sum');
  rerender(<AmountInput title="Sum" value="1200" onChange={onChange} />);
  expect(screen.queryByText('1200')).toBeNull();
});

test('the owner can move the focus to the field', () => {
  const ref = createRef<InputHandle>();
  render(<Input ref={ref} title="City" />);
  expect(ref.current?.isFocused()).toBe(false);
  expect(() => ref.current?.focusInput()).not.toThrow();
});
