import type { TrackingSettings } from './types';

const mockPhone = { isLocationOn: false, isFollowed: false };
jest.mock('expo-task-manager', () => ({ defineTask: jest.fn() }));
jest.mock('expo-location', () => ({
  Accuracy: {},
  hasServicesEnabledAsync: async () => mockPhone.isLocationOn,
  hasStartedLocationUpdatesAsync: async () => mockPhone.isFollowed,
  startLocationUpdatesAsync: async () => (mockPhone.isFollowed = true),
}));

const SETTINGS: TrackingSettings = {
  distance: 100,
  accuracy: 'high',
  pause: 10_000,
  notice: { title: 'Location', message: 'Your customer sees where you are' },
};

test('a phone is followed from the moment that its location is on', async () => {
  const { backgroundLocation } =
    jest.requireActual<typeof import('@/platform/location')>('@/platform/location');
  await backgroundLocation.follow(SETTINGS);
  expect(mockPhone.isFollowed).toBe(false);
  mockPhone.isLocationOn = true;
  await backgroundLocation.follow(SETTINGS);
  expect(mockPhone.isFollowed).toBe(true);
});
