import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/** Phones keep the caret in its place themselves when a field reformats its text. */
export function useCaret(_input: RefObject<TextInput | null>, _text: string) {
  return { remember() {} };
}
