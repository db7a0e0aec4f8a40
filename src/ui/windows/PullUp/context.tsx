import { createContext, useContext, useMemo, useState, useSyncExternalStore, type ReactNode } from 'react';

import { createVisibility, type VisibleSheets } from './createVisibility';

export interface PullUpValue {
  visible: VisibleSheets;
  show: (id: string) => void;
  /** Resolves when the sheet has left: the moment to open the next one, or to go elsewhere. */
  hide: (id: string) => Promise<void>;
  hideAll: () => Promise<void>;
  isVisible: (id: string) => boolean;
}

export const Context = createContext<PullUpValue>({
  visible: {},
  show() {},
  hide: () => Promise.resolve(),
  hideAll: () => Promise.resolve(),
  isVisible: () => false,
});

export function Provider({ children }: { children: ReactNode }) {
  const [sheets] = useState(createVisibility);
  const visible = useSyncExternalStore(sheets.subscribe, sheets.getVisible, sheets.getVisible);
  const value = useMemo(() => {
    const { show, hide, hideAll, isVisible } = sheets;
    return { visible, show, hide, hideAll, isVisible };
  }, [sheets, visible]);
  return <Context.Provider value={value}>{children}</Context.Provider>;
}

/** Shows and hides sheets by their ids. */
export const usePullUp = () => useContext(Context);
