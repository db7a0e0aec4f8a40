import { createContext } from 'react';

/** The id by which a sheet's title names the sheet to a screen reader. */
export const SheetTitle = createContext<string | undefined>(undefined);
