import { Fragment, useSyncExternalStore } from 'react';

import { windows } from './windows';

/** Draws the windows that handlers have opened. Mounted once, at the root. */
export function WindowLayer() {
  const open = useSyncExternalStore(windows.subscribe, windows.getOpen, windows.getOpen);
  return open.map(({ id, draw }) => <Fragment key={id}>{draw(() => windows.close(id))}</Fragment>);
}
