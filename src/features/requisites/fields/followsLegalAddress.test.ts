import { followsLegalAddress } from './followsLegalAddress';

test.each([
  ['the same', 'Sorni 14', 'Sorni 14', false, true],
  ['another one', 'Sorni 14', 'Colon 2', false, false],
  ['none yet', '', '', false, false],
  ['the same where both are asked for', 'Sorni 14', 'Sorni 14', true, false],
])('letters go to the legal address: %s', (_name, legal, mailing, hideCheckbox, isSame) =>
  expect(
    followsLegalAddress(
      { name: 'mailing_address', hideCheckbox },
      { legal_address: legal, mailing_address: mailing },
    ),
  ).toBe(isSame),
);
