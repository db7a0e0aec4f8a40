import { moments } from '../e2e/drill/moments';
import { test } from './test';

/** The ways to all screens that load something, as a user goes them: by presses, from the start of the app. */
for (const { name, arrive, open, shows } of moments) {
  test(name, async ({ page, phone }) => {
    await arrive?.(page);
    await open(page);
    await shows(page).waitFor();
    await phone.rest();
  });
}
