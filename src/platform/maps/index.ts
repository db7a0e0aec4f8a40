// Read untyped: the package ships its sources in place of types, and they don't pass our checks.
const { YamapInstance } = require('react-native-yamap-plus') as {
  YamapInstance: { init(key: string): Promise<void> };
};

/** Every map view of that provider relies on this. Without a key the maps stay empty and the app works. */
export function initMaps(key: string) {
  if (key) YamapInstance.init(key).catch(() => undefined);
}
