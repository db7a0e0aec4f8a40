import {
  ruSelfEmployed_checkBanStatus,
  ruSelfEmployed_checkStatus,
} from '@/store/financeNew/ruSelfemployedActions';
import { useAppSelector } from '@/store/hooks';
import { isRussiaCountry } from '@/store/shop/countrySelectors';
import { useLoading } from '@/store/useLoading';

/** Asks how a Russian shop stands with the tax service, for `getBindingRoute`. Tells whether that is still on its way. */
export function useBindingChecks(): boolean {
  const when = useAppSelector(isRussiaCountry);
  const binding = useLoading(ruSelfEmployed_checkStatus(), { when });
  const ban = useLoading(ruSelfEmployed_checkBanStatus(), { when });
  return binding.isLoading || ban.isLoading;
}
