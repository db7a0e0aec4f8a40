import { useMemo, useState } from 'react';

export interface Modals {
  /** The screen's ids by name. */
  modals: Record<string, string>;
  isModalVisible: (id: string) => boolean;
  /** Answers false for an id that the screen doesn't have. */
  showModal: (id: string) => boolean;
  hideModal: (id: string) => boolean;
  /** Changes with each modal that opens or closes, so that lists redraw. */
  extraData: Readonly<Record<string, { isVisible: boolean }>>;
}

/** Which of a screen's own notices are open. Leaving the screen forgets it. */
export function useModals(ids: readonly string[]): Modals {
  const [known] = useState(ids);
  const [extraData, setExtraData] = useState(() =>
    Object.fromEntries(known.map((id) => [id, { isVisible: false }])),
  );
  return useMemo(() => {
    const mark = (isVisible: boolean) => (id: string) => {
      const isKnown = known.includes(id);
      if (isKnown) setExtraData((all) => ({ ...all, [id]: { isVisible } }));
      return isKnown;
    };
    return {
      modals: Object.fromEntries(known.map((id) => [id, id])),
      isModalVisible: (id: string) => known.includes(id) && extraData[id].isVisible,
      showModal: mark(true),
      hideModal: mark(false),
      extraData,
    };
  }, [known, extraData]);
}
