import type { FounderRecord } from '@/store/financeNew/types';

import { withDirector } from './withDirector';

const founder = (iin: string) => ({ iin }) as FounderRecord;
const DIRECTOR = { isManagerFounder: true };

test.each([
  ['nobody yet', '1', [], [DIRECTOR]],
  ['others', '1', [founder('2')], [DIRECTOR, founder('2')]],
  ['also the director, by the number', '1', [founder('2'), founder('1')], [DIRECTOR, founder('2')]],
  ['others whose numbers aren’t known either', '', [founder('')], [DIRECTOR, founder('')]],
])('the director joins the founders, who are %s', (_name, iin, founders, joined) => {
  expect(withDirector(founders, { iin })).toEqual(joined);
});
