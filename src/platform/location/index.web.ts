import { isDevicePlayed } from '../isDevicePlayed';
import { browserLocation } from './browserLocation';
import { playedLocation } from './playedLocation';

export const backgroundLocation = isDevicePlayed ? playedLocation : browserLocation;
