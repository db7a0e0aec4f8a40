import { renderHook } from '@testing-library/react-native';

import { dialogs } from '@/platform/dialogs';
import { photos } from '@/platform/photos';

import { useImagePicker } from './useImagePicker';

jest.mock('@/platform/photos', () => ({ photos: { take: jest.fn(), pick: jest.fn() } }));

const { openCamera, openPicker } = renderHook(useImagePicker).result.current;

test.each([
  [
    'camera',
    () => openCamera(jest.fn()),
    () => jest.mocked(photos.take).mockRejectedValue(new Error('no window')),
  ],
  [
    'library',
    () => openPicker(jest.fn()),
    () => jest.mocked(photos.pick).mockRejectedValue(new Error('no window')),
  ],
])('a %s that doesn’t open is told, and a user who turns back isn’t', async (_, open, fail) => {
  const alert = jest.spyOn(dialogs, 'alert').mockReset();
  jest.mocked(photos.take).mockResolvedValue(undefined);
  jest.mocked(photos.pick).mockResolvedValue([]);
  await open();
  expect(alert).not.toHaveBeenCalled();
  fail();
  await open();
  expect(alert).toHaveBeenCalledTimes(1);
});
