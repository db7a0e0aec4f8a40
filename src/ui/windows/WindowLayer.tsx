import { useSyncExternalStore } from 'react';

import { Boundary } from '../states/Boundary';
import { windows } from './windows';

/** Draws the windows that handlers have opened. Mounted once, at the root. */
export function WindowLayer() {
  const open = useSyncExternalStore(windows.subscribe, windows.getOpen, windows.getOpen);
  return open.map(({ id, draw }) => (
    <Boundary key={id} renderFailure={() => null}>
      {draw(() => windows.close(id))}
    </Boundary>
  ));
}
