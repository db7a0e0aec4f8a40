import type { ReactNode } from 'react';

import { StepHeader } from '@/features/registration/StepHeader';
import { Screen } from '@/ui/screens/Screen';

import { usePayoutRoad } from './usePayoutRoad';

/** In the settings the route has a header; a step of the registration brings its own. */
export function RoadFrame({ children }: { children: ReactNode }) {
  const { isRegistration } = usePayoutRoad();
  if (!isRegistration) return children;
  return (
    <Screen edges={['top']}>
      <StepHeader showBack countActive={2} />
      {children}
    </Screen>
  );
}
