import { Platform, type ViewStyle } from 'react-native';

/** A browser would take a pull for the wish to move or reload the page. Phones don't know the style. */
export const pulledOnly: ViewStyle | undefined =
  Platform.OS === 'web' ? ({ touchAction: 'none' } as ViewStyle) : undefined;
