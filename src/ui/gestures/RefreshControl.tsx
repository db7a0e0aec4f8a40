/** A browser has a twin of its own. */
export { RefreshControl } from 'react-native';
