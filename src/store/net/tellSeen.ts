import { STATUS } from '@/core/request/netStatus';
import { serverReturn } from '@/core/request/serverReturn';
import { getNetStatus } from '@/store/net/selectors';
import type { AppThunk } from '@/store/types';

let untold: (() => void) | undefined;

serverReturn.subscribe(() => {
  const tell = untold;
  untold = undefined;
  tell?.();
});

/** The app covers itself while the server is out of reach: what happened meanwhile is told once it can be seen again. */
export const tellSeen =
  (tell: () => void): AppThunk =>
  (_dispatch, getState) => {
    if (getNetStatus(getState()) === STATUS.OFFLINE) untold = tell;
    else tell();
  };
