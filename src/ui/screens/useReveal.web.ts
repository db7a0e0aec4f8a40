import type { View } from 'react-native';

const reveal = (view: View | null | undefined, place: ScrollLogicalPosition = 'center') =>
  (view as unknown as HTMLElement | null | undefined)?.scrollIntoView({
    block: place,
    behavior: 'smooth',
  });

export const useReveal = () => reveal;
