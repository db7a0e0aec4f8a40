import { isDevicePlayed } from '../isDevicePlayed';
import { browserNotices } from './browserNotices';
import { playedNotices } from './playedNotices';

export const notices = isDevicePlayed ? playedNotices : browserNotices;
