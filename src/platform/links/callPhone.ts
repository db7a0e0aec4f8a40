import { Linking, Platform } from 'react-native';

import { links } from '.';

/** Opens the dialler. iOS asks before it calls, and only a phone can; Android shows the number first by itself. */
export async function callPhone(number: string) {
  if (Platform.OS === 'ios') await links.open(`telprompt:${number}`);
  else await Linking.openURL(`tel:${number}`).catch(() => undefined);
}
