import { Context, Provider } from './context';
import { Sheet } from './Sheet';
import { SheetPage } from './SheetPage';
import { UID } from './sheetIds';

export { usePullUp } from './context';
export { withPullUp } from './withPullUp';

/** The sheets that slide up over a screen, shown and hidden from anywhere by their ids. */
export const PullUp = { Component: Sheet, Page: SheetPage, Context, Provider, UID };
