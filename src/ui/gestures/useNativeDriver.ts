import { Platform } from 'react-native';

/** An option of every animation; a browser has no driver of its own and complains each time it is asked for it. */
export const useNativeDriver = Platform.OS !== 'web';
