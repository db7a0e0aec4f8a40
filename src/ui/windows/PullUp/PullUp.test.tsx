import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { DeviceEventEmitter, Modal, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { PullUp, usePullUp } from '.';
import type { PullUpValue } from './context';
import type { SheetProps } from './Sheet';

const { FILIAL, PROMO } = PullUp.UID;
const metrics = {
  frame: { x: 0, y: 0, width: 320, height: 568 },
  insets: { top: 20, left: 0, right: 0, bottom: 0 },
};

let pullUp: PullUpValue;
function Spy() {
  const value = usePullUp();
  useEffect(() => {
    pullUp = value;
  });
  return null;
}

function open(props: Partial<SheetProps> = {}) {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <PullUp.Provider>
        <Spy />
        <PullUp.Component uid={FILIAL} closeTestID="close" submitTitle="Save" {...props}>
          <Text>Branches</Text>
        </PullUp.Component>
      </PullUp.Provider>
    </SafeAreaProvider>,
  );
  act(() => pullUp.show(FILIAL));
}

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const pressBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a hidden sheet leaves, and only then its caller goes on', async () => {
  open();
  expect(screen.getByText('Branches')).toBeTruthy();
  const next = jest.fn();
  act(() => void pullUp.hide(FILIAL).then(next));
  expect(pullUp.isVisible(FILIAL)).toBe(false);
  await pass(299);
  expect(next).not.toHaveBeenCalled();
  await pass(1);
  expect(next).toHaveBeenCalled();
  expect(screen.queryByText('Branches')).toBeNull();
});

test('no caller is left waiting when sheets are closed in quick succession', async () => {
  open();
  const done: string[] = [];
  act(() => void pullUp.hide(FILIAL).then(() => done.push('first')));
  await pass(200);
  act(() => void pullUp.hide(PROMO).then(() => done.push('second')));
  act(() => void pullUp.hideAll().then(() => done.push('all')));
  await pass(100);
  expect(done).toEqual(['first']);
  await pass(200);
  expect(done).toEqual(['first', 'second', 'all']);
});

test('a sheet opened again while it leaves stays', async () => {
  open();
  act(() => void pullUp.hide(FILIAL));
  await pass(100);
  act(() => pullUp.show(FILIAL));
  await pass(1000);
  expect(screen.getByText('Branches')).toBeTruthy();
});

test('two quick taps on the cross are one closing', async () => {
  const onHide = jest.fn();
  open({ onHide });
  const cross = screen.getByTestId('close');
  act(() => {
    fireEvent.press(cross);
    fireEvent.press(cross);
  });
  await pass(300);
  expect(onHide).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Branches')).toBeNull();
});

test.each<[string, Partial<SheetProps>, { hasCross: boolean; toldOwner: number; isOpen: boolean }]>([
  ['an ordinary sheet', {}, { hasCross: true, toldOwner: 1, isOpen: false }],
  ['without a cross', { isHideCloseBtn: true }, { hasCross: false, toldOwner: 1, isOpen: false }],
  ['closed by its owner only', { isAutohideDisabled: true }, { hasCross: true, toldOwner: 1, isOpen: true }],
  [
    'not for the user to close',
    { isUserHideDisabled: true },
    { hasCross: false, toldOwner: 0, isOpen: true },
  ],
])('the back button on %s', async (_name, props, expected) => {
  const onHide = jest.fn();
  open({ ...props, onHide });
  expect(!!screen.queryByTestId('close')).toBe(expected.hasCross);
  pressBack();
  await pass(300);
  expect(onHide).toHaveBeenCalledTimes(expected.toldOwner);
  expect(!!screen.queryByText('Branches')).toBe(expected.isOpen);
});

test('the submit handler decides about the closing', async () => {
  const done = jest.fn();
  open({ isFilled: true, onSubmit: (hide) => void hide().then(done) });
  fireEvent.press(screen.getByText('Save'));
  await pass(300);
  expect(done).toHaveBeenCalled();
  expect(pullUp.isVisible(FILIAL)).toBe(false);
});

test('a late answer doesn’t close a sheet that was opened anew', async () => {
  let finish = () => Promise.resolve();
  open({ isFilled: true, onSubmit: (hide) => void (finish = hide) });
  fireEvent.press(screen.getByText('Save'));
  pressBack();
  await pass(300);
  act(() => pullUp.show(FILIAL));
  await act(finish);
  expect(pullUp.isVisible(FILIAL)).toBe(true);
});

test.each<[Partial<SheetProps>, 'none' | 'disabled' | 'enabled']>([
  [{ onSubmit() {} }, 'none'],
  [{ isFilled: true }, 'none'],
  [{ isFilled: true, onSubmit() {} }, 'enabled'],
  [{ showDisabledSubmit: true, onSubmit() {} }, 'disabled'],
  [{ showDisabledSubmit: true, isFilled: true }, 'disabled'],
])('with %p the submit button is %s', (props, state) => {
  open(props);
  const button = screen.queryByRole('button', { name: 'Save' });
  const isEnabled = button && !button.props.accessibilityState?.disabled;
  expect(button ? (isEnabled ? 'enabled' : 'disabled') : 'none').toBe(state);
});

const keyboard = (name: string, height = 320) =>
  act(() => {
    DeviceEventEmitter.emit(name, {
      endCoordinates: { height, screenX: 0, screenY: 568 - height, width: 320 },
    });
  });

test.each<[string, Partial<SheetProps>]>([
  ['the submit button', { isFilled: true, onSubmit() {} }],
  ["the owner's buttons", { renderBtns: () => <Text>Save</Text> }],
])('%s makes room for the keyboard and comes back', (_name, props) => {
  open(props);
  keyboard('keyboardWillShow');
  expect(screen.queryByText('Save')).toBeNull();
  keyboard('keyboardWillHide');
  expect(screen.getByText('Save')).toBeTruthy();
});
