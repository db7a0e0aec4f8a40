import { useState } from 'react';

import { tradeRegisterEntry } from '@/store/financeNew/payoutMethodChanges';
import { getFinanceAccountExtendedFields } from '@/store/financeNew/selectors';
import type { FinanceAccount } from '@/store/financeNew/types';
import { useAppSelector } from '@/store/hooks';

import { useSaving } from '../useSaving';

const EMPTY: FinanceAccount = { trade_number: '', trade_date: '' };

/** A Belarusian shop's entry in the trade register, which is saved by itself. */
export function useTradeRegister() {
  const save = useSaving(tradeRegisterEntry);
  const stored = useAppSelector(getFinanceAccountExtendedFields);
  const [edits, setEdits] = useState<FinanceAccount>({});
  const record = { ...EMPTY, ...stored, ...edits };
  return {
    record,
    isTyped: Object.keys(edits).length > 0,
    isFilled: Object.values(record).every((value) => String(value ?? '').trim() !== ''),
    set: (value: string, name: string) => setEdits((before) => ({ ...before, [name]: value })),
    /** Whether the marketplace has stored it. */
    save: async () => {
      if (!(await save(record))) return false;
      setEdits({});
      return true;
    },
  };
}

export type TradeRegister = ReturnType<typeof useTradeRegister>;
