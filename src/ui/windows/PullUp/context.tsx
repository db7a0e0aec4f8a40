import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, useContext, useMemo, useState, useSyncExternalStore, type ReactNode } from 'react';

import { createVisibility, type VisibleSheets } from './createVisibility';

export interface PullUpValue {
  visible: VisibleSheets;
  show: (id: string) => void;
  /** Resolves when the sheet has left: the moment to open the next one, or to go elsewhere. */
  hide: (id: string) => Promise<void>;
  hideAll: () => Promise<void>;
  isVisible: (id: string) => boolean;
  openingOf: (id: string) => number | undefined;
}

type Sheets = Omit<ReturnType<typeof createVisibility>, 'getVisible' | 'subscribe'>;

export const Context = createContext<Sheets & { visible: VisibleSheets }>({
  visible: {},
  show() {},
  hide: () => Promise.resolve(),
  hideAll: () => Promise.resolve(),
  isVisible: () => false,
  openingOf: () => undefined,
});

export function Provider({ children }: { children: ReactNode }) {
  const [sheets] = useState(createVisibility);
  const visible = useSyncExternalStore(sheets.subscribe, sheets.getVisible, sheets.getVisible);
  const value = useMemo(() => {
    const { getVisible: _getVisible, subscribe: _subscribe, ...operations } = sheets;
    return { visible, ...operations };
  }, [sheets, visible]);
  return <Context.Provider value={value}>{children}</Context.Provider>;
}

/** Shows and hides the sheets of the caller's screen by their ids. */
export function usePullUp(): PullUpValue {
  const { visible, show, hide, hideAll, isVisible, openingOf } = useContext(Context);
  const screen = useContext(NavigationRouteContext)?.key;
  const operations = useMemo(
    () => ({
      show: (id: string) => show(id, screen),
      hide: (id: string) => hide(id, screen),
      hideAll: () => hideAll(screen),
      isVisible: (id: string) => isVisible(id, screen),
      openingOf,
    }),
    [show, hide, hideAll, isVisible, openingOf, screen],
  );
  return useMemo(() => ({ visible, ...operations }), [visible, operations]);
}
