import { Platform } from 'react-native';

import { settings } from '../settings';
import { SystemMap } from './SystemMap';
import type { MapProvider, ProviderMapProps } from './types';
import { YandexMap } from './YandexMap';

/** An iPhone brings a map of its own; on Android the other one ends the app when the build has no key for it. */
const hasSystemMap = Platform.OS === 'ios' || Boolean(settings.googleMapKey);

const PROVIDERS: Record<MapProvider, typeof YandexMap> = {
  yandex: YandexMap,
  google: SystemMap,
  // Its packages want a secret already while they are installed, so the phone's usual map stands in.
  mapbox: SystemMap,
};

/** The map of a provider. All of them take the same properties and tell the same events. */
export function ProviderMap(props: ProviderMapProps) {
  const Map = hasSystemMap ? PROVIDERS[props.provider] : YandexMap;
  return <Map {...props} />;
}
