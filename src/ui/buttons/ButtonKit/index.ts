import { Basis } from './Basis';
import { Default, Done, Outline, Text } from './bodies';
import { Content } from './Content';
import { Main } from './Main';
import { Nav } from './Nav';
import { SIZE } from './sizes';
import { Submit } from './Submit';

/**
 * The buttons under names of their own. All of them are a `Button`, which is what a screen takes: `Submit` and `Nav`
 * are ready-made, `Main` takes its colours one by one (`Text`, `Outline`, `Default`, `Done`), `Basis` is the bare frame
 * around one `Content`.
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
