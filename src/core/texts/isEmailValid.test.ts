import { isEmailValid } from '@/core/texts/isEmailValid';

test.each([
  'Rose.Garden+shop@mail.flowers.example',
  '"rose\\"s"@flowers.example',
  'shop@[192.168.1.010]',
  'shop@[1.2.3.tag:x]',
])('%s is an address', (text) => expect(isEmailValid(text)).toBe(true));

test.each([
  '',
  'rose garden@flowers.example',
  'rose..garden@flowers.example',
  '.rose@flowers.example',
  'rose@flowers',
  'rose@flowers-.example',
  'rose@flowers.example.',
  'rose@[1.2.3.256]',
  'shop@flowers.example\n',
  undefined,
])('%p is none', (text) => expect(isEmailValid(text)).toBe(false));

test('a long text that is no address is refused at once', () => {
  const start = Date.now();
  expect(isEmailValid(`${'a'.repeat(50)}@${'a-'.repeat(5000)}`)).toBe(false);
  expect(Date.now() - start).toBeLessThan(500);
});
