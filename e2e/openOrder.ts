import type { Page } from '@playwright/test';

type Tap = { data: { event: string; orderUID: { id: number | string; type?: string } }; foreground: boolean };

/** Opens an order wherever the user is: a notice about it is tapped. */
export const openOrder = (page: Page, id: number | string, type?: string) =>
  page.evaluate(
    (tap) => (globalThis as never as { __notices: { tap: (notice: Tap) => void } }).__notices.tap(tap),
    { data: { event: 'order', orderUID: { id, type } }, foreground: true },
  );
