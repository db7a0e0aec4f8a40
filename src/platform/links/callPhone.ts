import { Linking, Platform } from 'react-native';

/** An iPhone would call at once, so it is told to ask first; other phones only show the number. */
const SCHEME = Platform.OS === 'ios' ? 'telprompt' : 'tel';

/** Opens the dialler. What can't phone does nothing. */
export const callPhone = (number: string) => Linking.openURL(`${SCHEME}:${number}`).catch(() => undefined);
