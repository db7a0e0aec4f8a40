import { useEffect } from 'react';

import { EmptyScreen } from '@/app/screens/EmptyScreen';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';

/** The first step of a new shop isn't built yet. Nobody shall be stuck there: the checklist over the orders leads on. */
export function EmptyFirstStepScreen() {
  const { navigate } = useAppNavigation();
  useEffect(() => navigate('Main'), [navigate]);
  return <EmptyScreen />;
}
