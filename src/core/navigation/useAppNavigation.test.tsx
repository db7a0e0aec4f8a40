import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Button } from 'react-native';

import { NavigationService } from '@/core/navigation/NavigationService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';

const container = createNavigationContainerRef<Record<string, undefined>>();
const Stack = createNativeStackNavigator();

/** The ways back of the screens, in the order in which they were opened. */
const waysBack: (() => void)[] = [];

function Page() {
  const { push, replace, goBack } = useAppNavigation();
  useEffect(() => void waysBack.push(goBack), [goBack]);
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

test('a screen opens over another of its route; what the stack lacks is opened by name; who has left goes no further back', () => {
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

  const [, , fromSupport] = waysBack;
  act(fromSupport);
  expect(routes()).toEqual(both.slice(0, 2));
  // An answer comes late, when the user has left.
  act(fromSupport);
  expect(routes()).toEqual(both.slice(0, 2));
});
