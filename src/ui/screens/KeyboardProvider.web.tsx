import type { PropsWithChildren } from 'react';

export const KeyboardProvider = ({ children }: PropsWithChildren) => children;
