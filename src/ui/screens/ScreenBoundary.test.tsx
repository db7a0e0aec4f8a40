import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ScreenBoundary } from './ScreenBoundary';

test('a screen that breaks leaves the rest standing, and is drawn anew when asked', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  let isBroken = true;
  const Screen = () => {
    if (isBroken) throw new Error('odd data');
    return <Text>The content</Text>;
  };
  const Stack = createNativeStackNavigator();
  render(
    <>
      <Text>The tabs</Text>
      <NavigationContainer>
        <Stack.Navigator screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}>
          <Stack.Screen name="Odd" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </>,
  );
  expect(screen.getByText('The tabs')).toBeTruthy();
  isBroken = false;
  fireEvent.press(screen.getByTestId('btn_load_retry'));
  expect(screen.getByText('The content')).toBeTruthy();
});
