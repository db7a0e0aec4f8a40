import { isDevicePlayed } from '../isDevicePlayed';
import { browserPermissions } from './browserPermissions';
import { playedPermissions } from './playedPermissions';

export const permissions = isDevicePlayed ? playedPermissions : browserPermissions;
