import type FontAwesome from '@expo/vector-icons/FontAwesome';
import type MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';

/** The names that each of the two icon sets knows. */
export type FontAwesomeName = ComponentProps<typeof FontAwesome>['name'];
export type MaterialIconsName = ComponentProps<typeof MaterialIcons>['name'];
