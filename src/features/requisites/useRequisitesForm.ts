import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import {
  accountAutocompleteApply,
  accountAutocompleteFetch,
  accountSet,
} from '@/store/financeNew/financeActions';
import {
  getFinanceAccountAutocompleteData,
  getFinanceAccountUpdateStatus,
} from '@/store/financeNew/selectors';
import { requisitesForm } from '@/store/financeNew/requisitesForms';
import type { FinanceAccount, FinanceAccountValue } from '@/store/financeNew/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isRussiaCountry } from '@/store/shop/countrySelectors';
import { useDebounce } from '@/ui/time/useDebounce';

import { findMissing } from './findMissing';
import { findRefused } from './findRefused';
import { readSuggestion, withPickedBank } from './readSuggestion';
import { findRequisitesTable } from './tables/findRequisitesTable';
import { useRequisitesPart } from './useRequisitesPart';

const TYPING_PAUSE = 300;
/** A company or a sole proprietor in Russia, where registers know them. */
const KNOWN_TO_REGISTERS = '0';

/**
 * The requisites as they are being filled in. Other screens read the account anew at any time: what was typed here
 * outlives that.
 */
export function useRequisitesForm(businessForm: string | undefined, isEditMode: boolean) {
  const dispatch = useAppDispatch();
  const suggestions = useAppSelector(getFinanceAccountAutocompleteData);
  const status = useAppSelector(getFinanceAccountUpdateStatus);
  const isRussia = useAppSelector(isRussiaCountry);

  const {
    values: record,
    isTouched: isDirty,
    isSaving: isFetching,
    forget,
    save,
  } = useRequisitesPart(requisitesForm, businessForm);
  const [isTyped, setTyped] = useState(isDirty);
  const table = useAppSelector((state) => findRequisitesTable(state, businessForm, record));

  const suggest = useDebounce((text: string, name: string) => {
    dispatch(accountAutocompleteFetch(text, name))?.catch?.(() => undefined);
  }, TYPING_PAUSE);

  /** Changes fields without a word of the user. */
  const take = useCallback(
    (fields: FinanceAccount) =>
      Object.entries(fields).forEach(([name, value]) => dispatch(accountSet(name, value, businessForm))),
    [dispatch, businessForm],
  );

  const set = useCallback(
    (value: FinanceAccountValue, name: string) => {
      setTyped(true);
      take({ [name]: value });
      if (isRussia && businessForm === KNOWN_TO_REGISTERS) suggest(String(value ?? ''), name);
    },
    [take, suggest, isRussia, businessForm],
  );

  /** Takes over a company or a bank that was suggested. */
  const applySuggestion = useCallback(
    (index: number) => {
      const found = readSuggestion(suggestions.items[index], suggestions.mode);
      if (!found) return;
      suggest.cancel();
      setTyped(true);
      dispatch(accountAutocompleteApply(found, businessForm));
    },
    [dispatch, suggest, suggestions, businessForm],
  );

  const errors = status.errorsFields ?? NO_ERRORS;
  // Where the form has nothing to correct, it is only to be sent again.
  const hasError = status.hasError && !!findRefused(table, errors);
  const [typedBank, setTypedBank] = useState<string>();
  const missing = table && findMissing(table, withPickedBank(record, typedBank));
  const isFilled = !!table && !hasError && isDirty && !missing;

  // A half-filled form waits for its user, and so does one whose answer is on its way: it may be a refusal. Whoever
  // leaves a complete one has been asked whether to save it.
  const leave = useEffectEvent(() => {
    if ((isFilled && !isFetching) || !isTyped) forget();
  });
  useEffect(() => () => leave(), []);

  return {
    businessForm,
    /** In the settings, where what the marketplace holds is partly locked. */
    isEditMode,
    isFetching,
    table,
    record,
    suggestions,
    errors,
    entryErrors: status.errorsEntries,
    hasError,
    /** There is something of the user's to lose. */
    isTyped,
    missing,
    isFilled,
    set,
    take,
    /** Asks what a field may be meant to hold, once its user pauses. */
    suggest,
    applySuggestion,
    /** Where a bank has to be picked: what was typed until then. The record still has the former one. */
    typedBank,
    setTypedBank,
    /** Whether the marketplace has stored all. */
    save: async () => {
      if (!(await save(table))) return false;
      setTyped(false);
      return true;
    },
  };
}

const NO_ERRORS: Record<string, string> = {};

export type RequisitesForm = ReturnType<typeof useRequisitesForm>;
