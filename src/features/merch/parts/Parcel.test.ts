import { DELIVERY_TYPE } from '@/store/merch/merchConstants';
import type { MerchOrder } from '@/store/merch/types';

import { describeOrder } from './Parcel';

const { COURIER_INTER, POST, BEL_POST } = DELIVERY_TYPE;
const address = { postal_code: '141407', result: 'Химки, улица Победы, 4' };

test.each([
  ['to the door', COURIER_INTER, address, address.result],
  ['to the post office', POST, address, `141407 ${address.result}`],
  ['to a post office without a code', POST, { result: address.result }, address.result],
  [
    'by the Belarusian post',
    BEL_POST,
    { postal_code: '220030', region: 'г. Минск', street_type: 'ул.', street: 'Ленина', house: '5' },
    expect.stringMatching(/220030.*Ленина.*5/),
  ],
])('a parcel %s tells where it goes', (_way, delivery_type, to, expected) => {
  expect(describeOrder({ delivery_type, address: to } as MerchOrder).address).toEqual(expected);
});
