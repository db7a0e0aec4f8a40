import { useLayoutEffect, useRef, type RefObject } from 'react';
import type { TextInput } from 'react-native';

const countSigns = (text: string) => text.replace(/[^\p{L}\p{N}]/gu, '').length;

/**
 * A browser sends the caret to the end whenever a field reformats its text, and correcting a digit in the middle of
 * a number becomes a chase. The caret stays behind the same letter or digit.
 */
export function useCaret(input: RefObject<TextInput | null>, text: string) {
  const signsBefore = useRef<number | null>(null);

  useLayoutEffect(() => {
    const signs = signsBefore.current;
    const field = input.current as unknown as HTMLInputElement | null;
    signsBefore.current = null;
    if (signs == null || !field) return;
    let place = 0;
    while (place < text.length && countSigns(text.slice(0, place)) < signs) place++;
    field.setSelectionRange(place, place);
  }, [input, text]);

  return {
    /** To be called with the text as it was typed, before it is reformatted. */
    remember() {
      const field = input.current as unknown as HTMLInputElement | null;
      const caret = field?.selectionStart;
      if (!field || caret == null || caret === field.value.length) return;
      signsBefore.current = countSigns(field.value.slice(0, caret));
    },
  };
}
