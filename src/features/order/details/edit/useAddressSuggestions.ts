import { useEffect, useRef, useState } from 'react';

import { getResult } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import { fetchCombined } from '@/store/autocomplete/addressSuggestionActions';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import { useAppDispatch } from '@/store/hooks';
import { useDebounce } from '@/ui/time/useDebounce';

const TYPING_PAUSE = 700;
export const SHORTEST_SEARCH = 3;
const MOST_SHOWN = 2;

/** Addresses that begin like the typed one, in the order's city. An answer to an earlier text is not shown. */
export function useAddressSuggestions(city: string) {
  const dispatch = useAppDispatch();
  const typed = useRef('');
  const [suggestions, setSuggestions] = useState<GeocoderAddress[]>([]);

  const search = useDebounce(async (text: string) => {
    const place = [city, text].filter(Boolean).join(', ');
    const outcome = await dispatch(insist(fetchCombined(place))).catch(() => undefined);
    if (typed.current !== text) return;
    const found = getResult<GeocoderAddress[]>({ payload: outcome?.value });
    setSuggestions(Array.isArray(found) ? found.slice(0, MOST_SHOWN) : []);
  }, TYPING_PAUSE);
  useEffect(() => search.cancel, [search]);

  return {
    suggestions,
    suggest(text: string) {
      typed.current = text;
      if (text.length >= SHORTEST_SEARCH) search(text);
      else search.cancel();
    },
  };
}
