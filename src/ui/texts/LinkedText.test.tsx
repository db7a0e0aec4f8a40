import { render, screen, userEvent } from '@testing-library/react-native';

import { LinkedText } from './LinkedText';
import { linkPatterns } from './splitLinks';

test('a long press on a link is none on the link itself', async () => {
  jest.useFakeTimers();
  const call = jest.fn();
  const copy = jest.fn();
  render(
    <LinkedText rules={[{ pattern: linkPatterns.phone, onPress: call }]} onLinkLongPress={copy}>
      Ring +34 600 000 003
    </LinkedText>,
  );
  const link = screen.getByText('+34 600 000 003');
  const user = userEvent.setup();
  await user.longPress(link);
  expect([call, copy].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  await user.press(link);
  expect([call, copy].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
