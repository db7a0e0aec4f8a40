import type { Dispatch, Thunk } from '@/core/store/types';
import type { auth } from '@/store/auth/reducer';
import type { net } from '@/store/net/reducer';
import type { sliceReducers } from '@/store/sliceReducers';

type Slices = typeof sliceReducers;

export type RootState = { auth: ReturnType<typeof auth>; net: ReturnType<typeof net>; owner: number } & {
  [Key in keyof Slices]: ReturnType<Slices[Key]>;
};

export type AppDispatch = Dispatch<RootState>;

/** An action creator that runs several steps returns one of these. */
export type AppThunk<R = void> = Thunk<RootState, R>;
