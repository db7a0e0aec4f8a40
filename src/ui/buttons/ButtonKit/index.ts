import { Basis } from './Basis';
import { Default, Done, Outline, Text } from './bodies';
import { Content } from './Content';
import { Main } from './Main';
import { Nav } from './Nav';
import { SIZE } from './sizes';
import { Submit } from './Submit';

/**
 * The app's buttons. `Main` makes a body pressable (`Text`, `Outline`, `Default`, `Done`); `Basis` is a button of a
 * fixed size around one `Content`.
 */
export const ButtonKit = {
  Main,
  Nav,
  Outline,
  Text,
  Default,
  Done,
  Basis,
  Content,
  Submit,
  SIZE,
  /** The same heights, for `Main`'s `height`. */
  HEIGHT: SIZE,
};
