import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from 'react-native';

import { NavigationService } from '@/core/navigation/NavigationService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';

const container = createNavigationContainerRef<Record<string, undefined>>();
const Stack = createNativeStackNavigator();

function Page() {
  const { push, replace } = useAppNavigation();
  return (
    <>
      <Button title="Anna" onPress={() => push('Chat', { id: 1, title: 'Anna' })} />
      <Button title="Support" onPress={() => push('Chat', { id: 2 })} />
      <Button title="Roses" onPress={() => push('ProductNew', { productID: 5 })} />
      <Button title="Done" onPress={() => replace('ProgressMenu')} />
    </>
  );
}

/** On the screen that lies on top. */
const press = (title: string) => fireEvent.press(screen.getAllByText(title).at(-1)!);
const routes = () => container.getRootState()?.routes.map(({ name, params }) => [name, params]);

test('a screen opens over another of its route; what the stack lacks is opened by name', () => {
  const navigate = jest.fn();
  NavigationService.setTopLevelNavigator({ navigate, goBack: jest.fn(), getCurrentRouteName: () => 'Chat' });
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="ChatsList" component={Page} />
        <Stack.Screen name="Chat" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  press('Anna');
  press('Support');
  const both = [
    ['ChatsList', undefined],
    ['Chat', { id: 1, title: 'Anna' }],
    ['Chat', { id: 2 }],
  ];
  expect(routes()).toEqual(both);

  press('Roses');
  press('Done');
  expect(navigate.mock.calls).toEqual([
    ['ProductNew', { productID: 5 }],
    ['ProgressMenu', undefined],
  ]);
  expect(routes()).toEqual(both);
});
