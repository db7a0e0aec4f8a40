import { useCallback, useEffect, useRef, useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import { useAppDispatch } from '@/store/hooks';
import { staffActions } from '@/store/staff/staffActions';
import { usePullUp } from '@/ui/PullUp';
import type { SheetId } from '@/ui/PullUp/sheetIds';

/** Loads the shop's people when their sheet is first opened. Later openings show what is known. */
export function useStaffLoading(sheet: SheetId) {
  const dispatch = useAppDispatch();
  const isVisible = usePullUp().isVisible(sheet);
  const isAsked = useRef(false);
  const [hasFailed, setFailed] = useState(false);

  const load = useCallback(async () => {
    isAsked.current = true;
    const outcome = await dispatch(insist(staffActions.fetch())).catch(() => undefined);
    setFailed(!didSucceed(outcome));
  }, [dispatch]);

  useEffect(() => {
    if (isVisible && !isAsked.current) void load();
  }, [isVisible, load]);

  return {
    hasFailed,
    retry() {
      setFailed(false);
      void load();
    },
  };
}
