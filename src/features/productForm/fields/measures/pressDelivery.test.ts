import { pressDelivery, type DeliveryMethods } from './pressDelivery';

const POST: DeliveryMethods = { post: true, courier: false };
const COURIER: DeliveryMethods = { post: false, courier: true };
const BOTH: DeliveryMethods = { post: true, courier: true };

test.each<[string, DeliveryMethods, keyof DeliveryMethods, boolean, DeliveryMethods]>([
  ['the post joins the courier', COURIER, 'post', true, BOTH],
  ['the courier joins the post', POST, 'courier', true, BOTH],
  ['the post leaves the courier', BOTH, 'post', false, COURIER],
  ['the courier leaves the post', BOTH, 'courier', false, POST],
  ['without the post the courier comes', POST, 'post', false, COURIER],
  ['without the courier the post comes', COURIER, 'courier', false, POST],
])('%s', (_name, before, pressed, isOn, after) => {
  expect(pressDelivery(before, pressed, isOn)).toEqual(after);
});
