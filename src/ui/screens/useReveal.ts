import { createContext, useContext, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

import { rem } from '../theme/theme';

/** The types lack one of its methods. */
type Scroll = ScrollView & { getInnerViewRef(): View | null };

/** The scroll view that a form stands in. */
export const ScrollRef = createContext<RefObject<ScrollView | null> | null>(null);

/** What stays in sight above a revealed field. */
const ABOVE = rem(4);

/**
 * Brings a part of a form into sight, from within a KeyboardAwareScrollView. What only has to be `nearest` to its field
 * has the room that the form keeps over the keyboard.
 */
export function useReveal() {
  const scrollRef = useContext(ScrollRef);
  return (view: View | null | undefined, place: 'center' | 'nearest' = 'center') => {
    const scroll = scrollRef?.current as Scroll | null | undefined;
    const content = scroll?.getInnerViewRef();
    if (!view || !content || place === 'nearest') return;
    view.measureLayout(content, (_x, y) => scroll?.scrollTo({ y: Math.max(0, y - ABOVE) }));
  };
}
