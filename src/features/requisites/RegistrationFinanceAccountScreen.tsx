import { useAppNavigation } from '@/core/navigation/useAppNavigation';

import { RequisitesFormHost } from './RequisitesFormHost';

/** The last step of a new shop's way to be paid. */
export function RegistrationFinanceAccountScreen() {
  const { leaveFor } = useAppNavigation();
  return <RequisitesFormHost onSuccess={() => leaveFor('OrdersList')} />;
}
