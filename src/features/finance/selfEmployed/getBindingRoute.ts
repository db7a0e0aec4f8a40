import { getRuSEData, shouldRuSEUseNewFlow } from '@/store/financeNew/selectors';
import { RU_FNS_STATUS } from '@/store/financeNew/types';
import { isRussiaCountry } from '@/store/shop/countrySelectors';
import type { RootState } from '@/store/types';

/**
 * Where a self-employed shop has to go before its requisites: the marketplace issues its receipts, so the tax service has
 * to know of both. Nothing when that is done, or isn't asked for.
 */
export function getBindingRoute(state: RootState): 'RuSelfemployedForm' | 'RuSelfemployedTicket' | undefined {
  if (!isRussiaCountry(state) || !shouldRuSEUseNewFlow(state)) return undefined;
  const { status, hasBan } = getRuSEData(state).fns;
  if (hasBan || status === RU_FNS_STATUS.NOT_REQUESTED) return 'RuSelfemployedForm';
  return status === RU_FNS_STATUS.COMPLETED ? undefined : 'RuSelfemployedTicket';
}
