import { View } from 'react-native';

import type { AboveKeyboardProps } from './AboveKeyboard';

/** A browser makes its page smaller for the keyboard by itself. */
export const AboveKeyboard = ({ children }: AboveKeyboardProps) => <View style={FILL}>{children}</View>;

const FILL = { flex: 1 } as const;
