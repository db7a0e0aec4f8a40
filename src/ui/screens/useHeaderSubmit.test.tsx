import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useHeaderSubmitParams } from '@/core/navigation/useHeaderSubmitParams';
import { dialogs } from '@/platform/dialogs';

import { HeaderLeft } from './HeaderLeft';
import { useHeaderSubmit } from './useHeaderSubmit';

const send = jest.fn();
const container = createNavigationContainerRef<Record<string, undefined>>();

function Form() {
  const [name, setName] = useState('');
  const [isSuccessful, setSuccessful] = useState(false);
  const { goBack } = useAppNavigation();
  const { active, onSubmit } = useHeaderSubmitParams();
  useHeaderSubmit({
    isFilled: name !== '',
    isSuccessful,
    onSubmit: () => send(name),
    onSuccess: goBack,
  });
  return (
    <>
      <HeaderLeft />
      <Button title="Type" onPress={() => setName('Rose')} />
      <Button title="Done" disabled={!active} onPress={() => onSubmit?.()} />
      <Button title="Succeed" onPress={() => setSuccessful(true)} />
    </>
  );
}

const Stack = createNativeStackNavigator();
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const shown = () => container.getCurrentRoute()?.name;

/** A form over the page that it was opened from. */
function openForm() {
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Page">{() => null}</Stack.Screen>
        <Stack.Screen name="Form" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => container.dispatch(StackActions.push('Form')));
}

beforeEach(() => {
  send.mockClear();
  dialogs.getQueue().forEach(({ id }) => dialogs.close(id));
});

test('the header sends the form as it is now', () => {
  openForm();
  press('Done');
  expect(send).not.toHaveBeenCalled();
  press('Type');
  press('Done');
  expect(send).toHaveBeenLastCalledWith('Rose');
});

test('an untouched form is left at once', () => {
  openForm();
  press('Back');
  expect(shown()).toBe('Page');
});

test.each([
  ["the header's arrow", () => press('Back')],
  ['a back button', () => act(() => container.goBack())],
])('%s asks once there is something to lose', (_, leave) => {
  openForm();
  press('Type');
  leave();
  expect(shown()).toBe('Form');
  const [dontSave, save] = dialogs.getQueue()[0].buttons;
  act(() => save.onPress?.());
  expect(send).toHaveBeenCalledWith('Rose');
  expect(shown()).toBe('Form');
  act(() => dontSave.onPress?.());
  expect(shown()).toBe('Page');
});

test('a form that was sent leaves without a question', () => {
  openForm();
  press('Type');
  press('Succeed');
  expect(shown()).toBe('Page');
  expect(dialogs.getQueue()).toHaveLength(0);
});
