import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { withStepForm, type StepForm } from './withStepForm';

const READY = { isFetching: false, hasError: false, isSuccessful: false };

/** Shows a step with a field that must not be empty, and hands out its form as it is at any time. */
function open(status = READY) {
  const onSubmit = jest.fn();
  let form!: StepForm;
  let update!: (next: typeof READY) => void;
  const Form = withStepForm<typeof READY & { onSubmit: typeof onSubmit }>(
    (props) => {
      form = props.form;
      return null;
    },
    () => [
      { key: 'name', defaultValue: 'Rosa', validate: (text) => text !== '' },
      { key: 'code', defaultValue: '', validate: (text) => (text === 'old' ? [] : true) },
    ],
  );
  const Stack = createNativeStackNavigator();
  const draw = (next: typeof READY) => (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Step">{() => <Form {...next} onSubmit={onSubmit} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  const { rerender } = render(draw(status));
  update = (next) => rerender(draw(next));
  return {
    onSubmit,
    update,
    read: () => form,
    set: (key: string, text: string) => act(() => form.set(key, text)),
    submit: () => act(() => form.onSubmit()),
  };
}

test('a step is ready once something has changed and every field is good', () => {
  const step = open();
  expect(step.read().isReadyForSubmit).toBe(false);
  step.set('name', '');
  expect(step.read()).toMatchObject({ isReadyForSubmit: false, isDirty: true });
  expect(step.read().itemHasError('name')).toBe(true);
  step.submit();
  expect(step.onSubmit).not.toHaveBeenCalled();

  step.set('name', 'Peony');
  step.set('code', 'old');
  expect(step.read().itemHasError('code')).toBe(true);
  step.set('code', '7');
  expect(step.read().isReadyForSubmit).toBe(true);
  step.submit();
  expect(step.onSubmit).toHaveBeenCalledWith({ name: 'Peony', code: '7' });
});

test('after a failure the next change makes a step ready again', () => {
  const step = open();
  step.set('name', 'Taken');
  step.submit();
  step.update({ ...READY, hasError: true });
  expect(step.read().isReadyForSubmit).toBe(false);
  step.set('name', 'Free');
  expect(step.read().isReadyForSubmit).toBe(true);
});
