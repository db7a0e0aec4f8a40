import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';

import { useHeaderSubmitParams } from '@/core/navigation/useHeaderSubmitParams';
import { dialogs } from '@/platform/dialogs';

import { HeaderLeft } from './HeaderLeft';
import { useHeaderSubmit } from './useHeaderSubmit';

const send = jest.fn();
const leave = jest.fn();

function Form() {
  const [name, setName] = useState('');
  const { active, onSubmit } = useHeaderSubmitParams();
  useHeaderSubmit({ isFilled: name !== '', onSubmit: () => send(name) });
  return (
    <>
      <HeaderLeft onPress={leave} />
      <Button title="Type" onPress={() => setName('Rose')} />
      <Button title="Done" disabled={!active} onPress={() => onSubmit?.()} />
    </>
  );
}

const Stack = createNativeStackNavigator();
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the header sends the form as it is now, and leaving asks once there is something to lose', () => {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Form" component={Form} options={{ headerShown: false }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  press('Done');
  expect(send).not.toHaveBeenCalled();
  press('Back');
  expect(leave).toHaveBeenCalledTimes(1);

  press('Type');
  press('Done');
  expect(send).toHaveBeenLastCalledWith('Rose');

  press('Back');
  expect(leave).toHaveBeenCalledTimes(1);
  const [dialog] = dialogs.getQueue();
  const [dontSave, save] = dialog.buttons;
  act(() => save.onPress?.());
  expect(send).toHaveBeenCalledTimes(2);
  expect(leave).toHaveBeenCalledTimes(1);
  act(() => dontSave.onPress?.());
  expect(leave).toHaveBeenCalledTimes(2);
  dialogs.close(dialog.id);
});
