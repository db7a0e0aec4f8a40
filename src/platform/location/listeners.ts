import type { DevicePosition } from './types';

type Listener = (position: DevicePosition) => void;

const listeners = new Set<Listener>();

export const tell = (position: DevicePosition) => listeners.forEach((listener) => listener(position));

export function subscribe(listener: Listener) {
  // A function of its own for each subscription, so that ending one leaves another of the same listener alone.
  const own: Listener = (position) => listener(position);
  listeners.add(own);
  return () => {
    listeners.delete(own);
  };
}
