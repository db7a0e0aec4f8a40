import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useSyncExternalStore } from 'react';

import { dialogs } from '@/platform/dialogs';
import type { MeasureValue, ProductFieldGroup, ProductFields } from '@/store/products/types';
import { Provider } from '@/ui/windows/PullUp/context';

import { describeForm, findType } from '../../../../marketplace/state/productForm';
import { createFormState, type FormState } from '../form/createFormState';
import { FormSubjectContext, type FormSubject } from '../form/FormSubject';
import { toRules } from '../form/toRules';
import { FormStateContext } from '../form/useFormState';
import { fieldMap } from './fieldMap';
import { settleStock } from './measures/stockQuestion';

// The film player exists only on phones and in browsers.
jest.mock('@/platform/video/VideoSurface', () => ({ VideoSurface: () => null }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

interface Shown {
  form: FormState;
  group: ProductFieldGroup;
}

function Block({ form, group }: Shown) {
  const { fields } = useSyncExternalStore(form.subscribe, form.get);
  const { Draw, keys, spareKeys } = fieldMap[group.name]!;
  const own = [...keys, ...spareKeys].filter((key) => fields[key]);
  return <Draw group={group} {...Object.fromEntries(own.map((key) => [key, fields[key]]))} />;
}

/** Draws one block of the form for a type of product, and gives what the form holds. */
function open(type: number, name: string, known: Record<string, unknown> = {}) {
  const { items, fields } = describeForm(findType(type)!, 1);
  const infos = fields as ProductFields;
  const form = createFormState({ infos, rules: toRules(infos, known), isDirty: false });
  const subject = { editMode: true, initialFormData: known } as unknown as FormSubject;
  const group = (items as ProductFieldGroup[]).find((item) => item.name === name)!;
  render(
    <Provider>
      <FormSubjectContext value={subject}>
        <FormStateContext value={form}>
          <Block form={form} group={group} />
        </FormStateContext>
      </FormSubjectContext>
    </Provider>,
  );
  return Object.assign((...keys: string[]) => keys.map((key) => form.getValues()[key]), { form });
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByText(name));

test('another way of being available starts anew, in days', () => {
  const read = open(101, 'Availability', {
    availability_count: '',
    production_time: { val: '5', measure: 8 },
  });
  const values = () => read('availability_count', 'production_time');
  expect(screen.getByDisplayValue('5')).toBeTruthy();
  press('Several pieces, ready now');
  expect(values()).toEqual(['', { val: '', measure: 9 }]);
  press('One piece, ready now');
  expect(values()).toEqual(['1', { val: '', measure: 9 }]);
});

test('several finished pieces are asked about; "No" leaves one', () => {
  const alert = jest.spyOn(dialogs, 'alert').mockReturnValue();
  const read = open(101, 'Availability', { availability_count: '4' });
  const count = screen.getByTestId('input_availability_count');
  expect(screen.getByText(/^Once 4 pcs are purchased/)).toBeTruthy();
  fireEvent.changeText(count, '3');
  fireEvent(count, 'blur');
  const [, text, buttons] = alert.mock.calls[0];
  expect(text).toContain('3 pcs');
  act(() => buttons!.find(({ text: name }) => name === 'No')!.onPress!());
  expect(read('availability_count')).toEqual(['1']);
  fireEvent(count, 'blur');
  expect(alert).toHaveBeenCalledTimes(1);
});

test('a form that is sent from the number of pieces waits for the answer, and then sends that', () => {
  const alert = jest.spyOn(dialogs, 'alert').mockReset().mockReturnValue();
  const { form } = open(101, 'Availability', { availability_count: '4' });
  const sent: unknown[] = [];
  const send = () => settleStock(form, () => sent.push(form.getValues().availability_count));
  send();
  const count = screen.getByTestId('input_availability_count');
  fireEvent.changeText(count, '7');
  send();
  fireEvent(count, 'blur');
  send();
  expect([alert.mock.calls.length, sent]).toEqual([1, ['4']]);
  act(() => alert.mock.calls[0][2]!.find(({ text }) => text === 'No')!.onPress!());
  expect(sent).toEqual(['4', '1']);
});

test('a product always has a way to the customer, and a courier without a time has none', () => {
  const time = { val: '2', measure: 8 };
  const read = open(101, 'DeliveryMethod', { is_delivery_post: false, shipment_time: time });
  const values = () => read('is_delivery_post', 'shipment_time');
  press('By courier');
  expect(values()).toEqual([true, { ...time, val: '' }]);
  press('By post');
  expect(values()).toEqual([false, { ...time, val: '' }]);
  expect(screen.getByRole('switch', { name: 'By courier' })).toBeChecked();
});

test('the post wants exact sizes', () => {
  const read = open(301, 'PostDimensions');
  press('Delivery by post');
  expect(read('is_post_delivery', 'post_size_type')).toEqual([1, 2]);
  expect(screen.getByTestId('post_size_type_1')).toBeDisabled();
});

test('sizes that a choice hides are neither sent nor wrong, and come back with it', () => {
  const read = open(301, 'PostDimensions', { post_size_type: 2 });
  const width = () => {
    const { value, hasError } = read.form.get().fields.post_width;
    return [(value as MeasureValue).val, hasError];
  };
  fireEvent.changeText(screen.getByLabelText(/^Width/), '10,5');
  press('Approximate weight');
  expect(width()).toEqual(['', false]);
  press('Exact size and weight');
  expect(width()).toEqual(['10,5', true]);
});

test('a country counts once it is chosen, and its makers are not those of the one before', () => {
  const read = open(605, 'ManufacturerExtended', {
    manufacturer_country: { id: 24, name: '' },
    manufacturer_name: 'Maison',
    importer_name: 'Sweet Trade',
  });
  const country = screen.getByTestId('input_manufacturer_country');
  expect(country.props.value).toBe('France');
  fireEvent(country, 'focus');
  fireEvent.changeText(country, 'italy');
  expect(read('manufacturer_country')).toEqual([{ id: null, name: 'italy' }]);
  press('Italy');
  expect(read('manufacturer_country', 'manufacturer_name', 'importer_name')).toEqual([
    { id: 33, name: 'Italy' },
    '',
    '',
  ]);
});

test('what was for adults only stays so', () => {
  open(403, 'AdultsOnly', { is_adults_only: 1 });
  expect(screen.getByRole('switch')).toBeDisabled();
  screen.unmount();
  open(403, 'AdultsOnly', { is_adults_only: 0 });
  expect(screen.getByRole('switch')).toBeEnabled();
});

test.each([
  ['Color', 101, 'Pink', 2, ''],
  ['FilterTag', 101, 'Birthday', [4], []],
  ['Original', 603, 'Original', 1, 0],
])('a choice of %s is taken back with a second touch', (name, type, choice, chosen, none) => {
  const key = name === 'FilterTag' ? 'filter_tag' : name.toLowerCase();
  const read = open(type, name);
  const pressChoice = () => fireEvent.press(screen.getByRole('checkbox', { name: choice }));
  pressChoice();
  expect(read(key)).toEqual([chosen]);
  pressChoice();
  expect(read(key)).toEqual([none]);
});
