import { tradeRegisterForm } from '@/store/financeNew/requisitesForms';

import { useRequisitesPart } from '../useRequisitesPart';

/** A Belarusian shop's entry in the trade register. */
export function useTradeRegister(isRead: boolean) {
  const {
    values: record,
    isTouched,
    isSaving,
    change,
    forget,
    save,
  } = useRequisitesPart(tradeRegisterForm, undefined, isRead);
  return {
    record,
    isTyped: isTouched,
    isFilled: Object.values(record).every((value) => String(value ?? '').trim() !== ''),
    isSaving,
    set: (value: string, name: string) => change({ [name]: value }),
    forget,
    save: () => save(),
  };
}

export type TradeRegister = ReturnType<typeof useTradeRegister>;
