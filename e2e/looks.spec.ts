import { moments } from './drill/moments';
import { expect, test } from './journey';
import { findPaleTexts, findSmallTargets } from './looks';

// Sizes follow the width of the phone: on the narrowest one all is smallest.
test.use({ viewport: { width: 320, height: 568 } });

for (const moment of moments) {
  test(`${moment.name}: every text can be read, every button hit`, async ({ page }) => {
    await moment.arrive?.(page);
    await moment.open(page);
    await expect(moment.shows(page).first()).toBeVisible();
    expect.soft(await findPaleTexts(page)).toEqual([]);
    expect.soft(await findSmallTargets(page)).toEqual([]);
  });
}
