import { useMemo } from 'react';

import type { RouteParamsOf } from '@/core/navigation/routes';
import { useRouteParams } from '@/core/navigation/useAppNavigation';

/** What every screen on the way to a payout method hands on to the next one. */
export function usePayoutParams(): NonNullable<RouteParamsOf['SettingsFinanceType']> {
  const { mode, isOngoingMode, business_form } = useRouteParams<'SettingsFinanceType'>();
  return useMemo(() => ({ mode, isOngoingMode, business_form }), [mode, isOngoingMode, business_form]);
}
