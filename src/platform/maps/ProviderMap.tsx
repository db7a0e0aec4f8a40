import type { ComponentType } from 'react';

import type { MapProvider, ProviderMapProps } from './types';
import { YandexMap } from './YandexMap';

/**
 * The server settings choose the provider. The others want a key or a secret that no build has, and end the app without
 * it, so the one that covers the whole world stands in for them. A new one is one more entry here.
 */
const PROVIDERS: Partial<Record<MapProvider, ComponentType<ProviderMapProps>>> = {
  yandex: YandexMap,
};

/** The map of a provider. All of them take the same properties and tell the same events. */
export function ProviderMap(props: ProviderMapProps) {
  const Map = PROVIDERS[props.provider] ?? YandexMap;
  return <Map {...props} />;
}
