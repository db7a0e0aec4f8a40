import glyphMap from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialIcons.json';

import { createIcons } from './createIcons';

const MaterialIcons = createIcons('MaterialIcons', glyphMap, () =>
  require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialIcons.ttf'),
);
// Needed from the first screen on that shows one of them, not for the start.
MaterialIcons.loadFont();
export default MaterialIcons;
