import { createListeners } from '../createListeners';
import type { DevicePosition } from './types';

/** The device's positions, as they come in. */
export const positions = createListeners<DevicePosition>();
