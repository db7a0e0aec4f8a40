import { useEffect, useEffectEvent, useRef } from 'react';

import * as staffActions from '@/store/staff/staffActions';
import { usePullUp } from '@/ui/windows/PullUp';
import type { SheetId } from '@/ui/windows/PullUp/sheetIds';

import { useLoading } from '@/store/useLoading';

/** Loads the shop's people when their sheet is first opened. Later openings show what is known. */
export function useStaffLoading(sheet: SheetId) {
  const isVisible = usePullUp().isVisible(sheet);
  const isAsked = useRef(false);
  const { load, ...loading } = useLoading(staffActions.fetch());

  const loadFirst = useEffectEvent(() => {
    if (isAsked.current) return;
    isAsked.current = true;
    void load();
  });
  useEffect(() => {
    if (isVisible) loadFirst();
  }, [isVisible]);

  return loading;
}
