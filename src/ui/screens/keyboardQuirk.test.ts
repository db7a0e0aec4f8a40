import { hasKeyboardQuirk } from './keyboardQuirk';

const phone = { platform: 'android', apiLevel: 35, brand: 'Google', manufacturer: 'x' } as const;

test.each([
  ['the brand concerned', phone, 25, true],
  ['the manufacturer alone', { ...phone, brand: 'x', manufacturer: 'HONOR' }, 25, true],
  ['other makers', { ...phone, brand: 'samsung' }, 25, false],
  ['older Android', { ...phone, apiLevel: 34 }, 25, false],
  ['a usual status bar', phone, 24, false],
  ['iOS', { ...phone, platform: 'ios' as const }, 25, false],
])('%s', (_what, device, statusBar, expected) => {
  expect(hasKeyboardQuirk(device, statusBar)).toBe(expected);
});
