import { act, render, screen } from '@testing-library/react-native';

import { t } from '@/core/texts/i18n';

import { Photo } from './Photo';
import type { RemoteImageProps } from './RemoteImage';

let picture: RemoteImageProps | undefined;
jest.mock('./RemoteImage', () => ({
  RemoteImage: (props: RemoteImageProps) => {
    picture = props;
    return null;
  },
}));

const isWaiting = () => screen.queryByLabelText(t('common.wait')) !== null;

test('dots stand in the place until the picture is there, and again for the next one', () => {
  render(<Photo sign="dots" uri="a" />);
  expect(isWaiting()).toBe(true);
  act(() => picture!.onLoad!({ width: 1, height: 1 }));
  expect(isWaiting()).toBe(false);
  screen.rerender(<Photo sign="dots" uri="b" />);
  expect(isWaiting()).toBe(true);
  act(() => picture!.onError!());
  expect(isWaiting()).toBe(false);
});
