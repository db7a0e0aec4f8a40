import { combineReducers } from '@/core/store/combineReducers';
import {
  PERMISSIONS_GEO_REQUEST,
  PERMISSIONS_GEO_SKIP,
  PERMISSIONS_GEO_UPDATE,
  PERMISSIONS_NOTIF_HIDE_BANNER,
  PERMISSIONS_NOTIF_REQUEST,
  PERMISSIONS_NOTIF_SKIP,
  PERMISSIONS_NOTIF_UPDATE,
  REHYDRATE,
} from '@/core/store/actionTypes';
import { nowInSeconds } from '@/core/time/nowInSeconds';
import { createReducer, onDone } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';
import { kept, ofPhone } from '@/core/store/slice';
import { geoReport, notifReport } from '@/store/permissions/permissionRequests';
import { login, registration } from '@/store/sessionRequests';

/** What the device says of a permission; empty until it has been asked. */
export type PermissionStatus = '' | 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited';

export interface NotifPermission {
  status: PermissionStatus;
  /** Unix seconds of the last request or refusal. */
  lastCheck: number | null;
  /** The user was asked or declined in this run. */
  isSkipped: boolean;
  /** The status that the server knows. */
  reportedStatus: number | string;
  bannerShowed: boolean;
}

export interface GeoPermission {
  status: PermissionStatus;
  isSkipped: boolean;
  reportedStatus: number | string;
}

interface Answer {
  status?: PermissionStatus;
  /** The system's settings were opened instead of asking. */
  skipped?: boolean;
}

const answerOf = (action: AppAction) => (action.payload ?? {}) as Answer;

const reported = <S extends { reportedStatus: number | string }>(
  state: S,
  { status }: { status?: number },
): S => ({
  ...state,
  reportedStatus: status ?? state.reportedStatus,
});

/** The server knows it of the user who was logged in, not of the next one. */
const unreported = <S extends { reportedStatus: number | string }>(state: S): S => ({
  ...state,
  reportedStatus: 0,
});

interface Restored {
  permissions?: { notif?: NotifPermission; geo?: GeoPermission };
}

const restoredOf = (action: AppAction) => (action.payload as Restored | undefined)?.permissions;

const notif = createReducer<NotifPermission>(
  { status: '', lastCheck: null, isSkipped: false, reportedStatus: 0, bannerShowed: false },
  onDone(notifReport, reported),
  onDone([login, registration], unreported),
  {
    [PERMISSIONS_NOTIF_UPDATE]: (state, action) => {
      const { status = '' } = answerOf(action);
      return { ...state, status, bannerShowed: state.bannerShowed || status === 'granted' };
    },
    [PERMISSIONS_NOTIF_REQUEST]: (state, action) => {
      const { status } = answerOf(action);
      return {
        ...state,
        status: status || state.status,
        lastCheck: nowInSeconds(),
        isSkipped: true,
        bannerShowed: state.bannerShowed || status === 'granted',
      };
    },
    [PERMISSIONS_NOTIF_SKIP]: (state) => ({ ...state, lastCheck: nowInSeconds(), isSkipped: true }),
    [PERMISSIONS_NOTIF_HIDE_BANNER]: (state) => ({ ...state, bannerShowed: true }),
    [REHYDRATE]: (state, action) => {
      const stored = restoredOf(action)?.notif;
      if (!stored) return state;
      const { lastCheck, reportedStatus, bannerShowed } = stored;
      return { ...state, lastCheck, reportedStatus, bannerShowed };
    },
  },
);

const geo = createReducer<GeoPermission>(
  { status: '', isSkipped: false, reportedStatus: 0 },
  onDone(geoReport, reported),
  onDone([login, registration], unreported),
  {
    [PERMISSIONS_GEO_UPDATE]: (state, action) => ({ ...state, status: answerOf(action).status ?? '' }),
    [PERMISSIONS_GEO_REQUEST]: (state, action) => ({
      ...state,
      status: answerOf(action).status || state.status,
      isSkipped: true,
    }),
    [PERMISSIONS_GEO_SKIP]: (state) => ({ ...state, isSkipped: true }),
    [REHYDRATE]: (state, action) => {
      const stored = restoredOf(action)?.geo;
      return stored ? { ...state, reportedStatus: stored.reportedStatus } : state;
    },
  },
);

const reduce = combineReducers({ notif, geo });

export type PermissionsState = ReturnType<typeof reduce>;

/**
 * A restore always makes a new record: an unchanged one would be replaced whole by the stored copy, with the
 * permission states of the last run.
 */
const reducer = (state: PermissionsState | undefined, action: AppAction): PermissionsState =>
  action.type === REHYDRATE ? { ...reduce(state, action) } : reduce(state, action);

export const permissions = kept(ofPhone(reducer));
