import type { View } from 'react-native';

const reveal = (view: View | null | undefined) =>
  (view as unknown as HTMLElement | null | undefined)?.scrollIntoView({
    block: 'center',
    behavior: 'smooth',
  });

export const useReveal = () => reveal;
