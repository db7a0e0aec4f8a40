import type { ReactNode } from 'react';

import { useRestoredFiles } from '@/store/unfinished/useRestoredFiles';

/** A photo that was chosen and not saved when the app ended is there again before its form opens. */
export const WhenPhotoIsBack = ({ children }: { children: ReactNode }) => useRestoredFiles() && children;
