import { useState } from 'react';

import { didSucceed, getResult } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import { momentFromTimestamp } from '@/core/time/time';
import { serverClock } from '@/platform/http/serverClock';
import { fetchCombined, fetchDetails } from '@/store/autocomplete/addressSuggestionActions';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getOrderAddress,
  getOrderAddressCity,
  getOrderDay,
  getOrderTimeAsTextIntervals,
  getOrderTimeOffset,
} from '@/store/ordersNew/deliverySelectors';
import { orderDelivery } from '@/store/ordersNew/orderChanges';
import type { OrderRecord, OrderUID } from '@/store/ordersNew/orderTypes';

import { useSuggestions } from '@/store/useSuggestions';
import { useOrderChange } from '../../useOrderChange';
import { checkForm, takeOffer, type ChosenTime, type DeliveryForm } from './deliveryForm';
import { useDeliveryOffer } from './useDeliveryOffer';

export const SHORTEST_SEARCH = 3;
const MOST_SHOWN = 2;

const nameToday = (offset: number) =>
  momentFromTimestamp(serverClock.now() / 1000, offset || undefined).format('DD MM YYYY');

export const textOf = ({ main, input }: GeocoderAddress) => main ?? input ?? '';

/** The delivery as the order has it. */
function useStoredDelivery(orderUID: OrderUID, order: OrderRecord): DeliveryForm {
  const address = useAppSelector((state) => getOrderAddress(state, orderUID));
  const time = useAppSelector((state) => getOrderTimeAsTextIntervals(state, orderUID));
  const orderDay = useAppSelector((state) => getOrderDay(state, orderUID));
  const offset = useAppSelector((state) => getOrderTimeOffset(state, orderUID));
  const day = orderDay || nameToday(offset);
  return {
    isDirty: false,
    isTimeOpen: false,
    address,
    addressAutocompleteDetails: { isClear: true },
    showAddressHints: false,
    addressDetails: order.addressDetails ?? '',
    customerComment: order.customerComment ?? '',
    shopComment: order.shopComment ?? '',
    day,
    time,
    timeDay: day,
    showIntervalMessage: false,
  };
}

/**
 * The delivery as it is being changed: what the user has touched lies over what the order says, so that everything else
 * follows the order. It lives as long as the order is on screen.
 */
export function useDeliveryForm(orderUID: OrderUID, order: OrderRecord) {
  const dispatch = useAppDispatch();
  const { isBusy, send } = useOrderChange(orderDelivery, orderUID);
  const city = useAppSelector((state) => getOrderAddressCity(state, orderUID));
  const stored = useStoredDelivery(orderUID, order);
  const [edits, setEdits] = useState<Partial<DeliveryForm>>({});
  const [isChecking, setChecking] = useState(false);
  const { suggestions, suggest } = useSuggestions(
    (text) => fetchCombined([city, text].filter(Boolean).join(', ')),
    { pause: 700, shortest: SHORTEST_SEARCH },
  );

  /** Also after a stray letter was deleted again. */
  const isStored = (address: string) => address.trim() === stored.address.trim();
  const typed = { ...stored, ...edits };
  typed.isTimeOpen ||= !isStored(typed.address);
  const { offer, isWaiting, hasFailed, retry } = useDeliveryOffer(orderUID, typed.day, typed.address);
  const form = takeOffer(typed, offer);
  const check = checkForm(form, offer, order.isPickup);
  const change = (fields: Partial<DeliveryForm>) => setEdits((current) => ({ ...current, ...fields }));

  const pickSuggestion = async ({ is_valid: _later, ...chosen }: GeocoderAddress) => {
    const isPlace = !!chosen.geo_id && chosen.geo_id !== '0';
    change({
      address: `${textOf(chosen)} `,
      addressAutocompleteDetails: chosen,
      showAddressHints: !isPlace,
    });
    if (!isPlace) return;
    setChecking(true);
    const outcome = await dispatch(insist(fetchDetails(String(chosen.geo_id)))).catch(() => undefined);
    setChecking(false);
    const details = didSucceed(outcome) && getResult<GeocoderAddress>({ payload: outcome?.value });
    setEdits((current) => {
      // Another address has been typed or picked meanwhile.
      if (current.addressAutocompleteDetails !== chosen) return current;
      return details
        ? { ...current, addressAutocompleteDetails: details }
        : { ...current, showAddressHints: true };
    });
  };

  return {
    form,
    offer,
    check,
    suggestions: suggestions.slice(0, MOST_SHOWN),
    isChecking,
    /** The times of the chosen day are on their way. */
    isWaiting,
    hasFailed,
    retry,
    edit: (fields: Partial<DeliveryForm>) => change({ ...fields, isDirty: true }),
    chooseDay: (day: string) => change({ day, isTimeOpen: true, isDirty: true }),
    typeAddress(address: string) {
      const isSame = isStored(address);
      change({
        address,
        addressAutocompleteDetails: isSame ? stored.addressAutocompleteDetails : {},
        showAddressHints: !isSame,
        isDirty: true,
      });
      suggest(address);
    },
    pickSuggestion: (suggestion: GeocoderAddress) => void pickSuggestion(suggestion),
    focusAddress: () => change({ showAddressHints: true }),
    leaveAddress: () => check.isAddressValid && change({ showAddressHints: false }),
    chooseTime: (time?: ChosenTime) =>
      time && change({ time, timeDay: form.day, isTimeOpen: true, isDirty: true }),
    isSaving: isBusy,
    save() {
      const { addressDetails, customerComment, shopComment } = edits;
      const comments = Object.entries({ addressDetails, customerComment, shopComment });
      const touched = comments.filter(([, text]) => text !== undefined);
      const { address, time, addressAutocompleteDetails: facts } = form;
      const details = facts as { is_valid?: boolean };
      return send({ orderUID, delivery: { ...Object.fromEntries(touched), address, time, details } });
    },
    /** What was saved is the order's own from now on. */
    forgetEdits: () => setEdits((current) => (current === edits ? {} : current)),
  };
}
