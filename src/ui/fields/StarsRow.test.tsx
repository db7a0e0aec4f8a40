import FontAwesome from '@/platform/lightPackages/FontAwesome';
import { render } from '@testing-library/react-native';

import { StarsRow } from './StarsRow';

// The browser has icons of its own.
jest.mock('@expo/vector-icons/FontAwesome', () => jest.requireActual('@/platform/lightPackages/FontAwesome'));

test('a rating shows all of its stars', () => {
  const { getByLabelText } = render(<StarsRow rating={4} text="Delivery" />);
  expect(getByLabelText('4 / 5')).toHaveTextContent(
    String.fromCodePoint(FontAwesome.glyphMap.star).repeat(5),
  );
});
