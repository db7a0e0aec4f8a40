import { STATUS } from '@/store/ordersNew/orderConstants';

import { canSkipPhoto, isReadyToLeave, needsPhoto } from './photoRules';

const wanted = { inAppStatus: STATUS.ACCEPTED, requiredPrevPhoto: true, isCDEKOrder: false };

test.each([
  ['wanted', wanted, 'needed'],
  ['wanted, and the order is assembled', { ...wanted, inAppStatus: STATUS.PHOTO }, 'needed leaves'],
  ['not wanted', { ...wanted, requiredPrevPhoto: false }, 'skipped leaves'],
  ['wanted of a parcel', { ...wanted, isCDEKOrder: true }, 'skipped leaves'],
])('a photo that is %s: %s', (_name, order, expected) => {
  const facts = [
    needsPhoto(order) && 'needed',
    canSkipPhoto(order, false) && 'skipped',
    isReadyToLeave(order) && 'leaves',
  ];
  expect(facts.filter(Boolean).join(' ')).toBe(expected);
});

test('who may skip steps leaves out also a photo that is wanted', () => {
  expect(canSkipPhoto(wanted, true)).toBe(true);
});
