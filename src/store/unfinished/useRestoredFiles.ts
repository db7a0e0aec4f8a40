import { useEffect, useState } from 'react';

import { useAppDispatch } from '@/store/hooks';
import * as workFiles from '@/store/unfinished/workFiles';

/** Whether the photos that were taken and not sent when the app ended are there again. */
export function useRestoredFiles(): boolean {
  const dispatch = useAppDispatch();
  const [areBack, setBack] = useState(workFiles.areRestored);
  useEffect(() => {
    void dispatch(workFiles.restore()).then(() => setBack(true));
  }, [dispatch]);
  return areBack;
}
