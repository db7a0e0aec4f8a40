import { renderHook, waitFor } from '@testing-library/react-native';

import { photos, type Photo } from '@/platform/photos';
import { storage } from '@/platform/storage';

import { useImagePicker } from './useImagePicker';
import { useLostPhoto } from './useLostPhoto';

jest.mock('@/platform/photos', () => ({ photos: { takeLost: jest.fn(async () => []) } }));
jest.mock('./useImagePicker', () => {
  const picker = { openCropper: jest.fn((path, onPhoto) => onPhoto({ path: `${path}, cropped` })) };
  return { useImagePicker: () => picker };
});

const LOST = { path: 'lost.jpg' } as Photo;

test('a photo that the app ended over waits for the place that had asked', async () => {
  const before = renderHook(() => useLostPhoto('order 7', jest.fn()));
  // The camera never answers: Android has ended the app.
  void before.result.current(1, () => new Promise(() => undefined));
  await waitFor(async () => expect(await storage.getItem('photoQuestion')).toContain('order 7'));
  before.unmount();

  jest.mocked(photos.takeLost).mockResolvedValue([LOST]);
  const elsewhere = jest.fn();
  renderHook(() => useLostPhoto('order 8', elsewhere));
  const there = jest.fn();
  renderHook(() => useLostPhoto('order 7', there));
  await waitFor(() => expect(there).toHaveBeenCalledWith({ path: 'lost.jpg, cropped' }, 1));
  expect(elsewhere).not.toHaveBeenCalled();
  expect(useImagePicker().openCropper).toHaveBeenCalledTimes(1);
  expect(await storage.getItem('photoQuestion')).toBeNull();
});

test('a photo that arrives leaves nothing to wait for', async () => {
  const { result } = renderHook(() => useLostPhoto('order 7', jest.fn()));
  await result.current(0, async () => undefined);
  expect(await storage.getItem('photoQuestion')).toBeNull();
});
