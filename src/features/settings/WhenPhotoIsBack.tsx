import { useEffect, useState, type ReactNode } from 'react';

import { useAppDispatch } from '@/store/hooks';
import * as workFiles from '@/store/unfinished/workFiles';

/** A photo that was chosen and not saved when the app ended is there again before its form opens. */
export function WhenPhotoIsBack({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const [isBack, setBack] = useState(workFiles.areRestored);
  useEffect(() => {
    void dispatch(workFiles.restore()).then(() => setBack(true));
  }, [dispatch]);
  return isBack && children;
}
