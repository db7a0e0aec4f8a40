import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { ButtonKit } from '.';

const { Basis, Content, Main, Nav, Submit } = ButtonKit;

type State = { loading?: boolean; disabled?: boolean };

const buttons = {
  Basis: (state: State, onPress: () => void) => (
    <Basis {...state} color="#24b7a8" onPress={onPress}>
      <Content title="Go" />
    </Basis>
  ),
  Submit: (state: State, onPress: () => void) => <Submit {...state} title="Go" onPress={onPress} />,
  Main: (state: State, onPress: () => void) => (
    <Main {...state} title="Go" onPress={onPress} renderBody={ButtonKit.Default} />
  ),
};

describe.each(Object.entries(buttons))('%s', (_name, draw) => {
  test.each<[State, number]>([
    [{}, 1],
    [{ loading: true }, 0],
    [{ disabled: true }, 0],
  ])('in the state %j calls its handler %i times', (state, times) => {
    const onPress = jest.fn();
    render(draw(state, onPress));
    fireEvent.press(screen.getByRole('button', { name: 'Go' }));
    expect(onPress).toHaveBeenCalledTimes(times);
  });
});

test.each([
  ['#24b7a8', '#24b7a8aa'],
  ['#fff', '#fffa'],
])('a disabled button of colour %s fades to %s', (color, faded) => {
  render(<Basis disabled color={color} testID="button" />);
  expect(StyleSheet.flatten(screen.getByTestId('button').props.style).backgroundColor).toBe(faded);
});

test('the button of a header is found by its screen', () => {
  render(<Nav title="Next" scene="Registration" />);
  expect(screen.getByTestId('btn_nav_submit_Registration')).toBeTruthy();
});
