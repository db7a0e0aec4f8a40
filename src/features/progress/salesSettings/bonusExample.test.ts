import { bonusExample } from './bonusExample';

test.each([
  ['RUB', ['5%', '3000 ₽', '180 ₽', '150 ₽', '30 ₽']],
  ['BYN', ['5%', '100 Br', '6 Br', '5 Br', '1 Br']],
] as const)('a bonus worked out in %s', (currency, amounts) => {
  const lines = bonusExample(currency).split('\n');
  expect(lines.map((line) => line.split(' — ')[1])).toEqual(amounts);
  expect(lines[4]).toMatch(/^• /);
});
