import { useState } from 'react';

import { nowInSeconds } from '@/core/time/nowInSeconds';
import { didSucceed, getResult } from '@/core/request/envelope';
import { insist } from '@/core/request/insist';
import { momentFromTimestamp } from '@/core/time/time';
import { fetchDetails } from '@/store/autocomplete/addressSuggestionActions';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getOrderAddress,
  getOrderAddressCity,
  getOrderDay,
  getOrderTimeAsTextIntervals,
  getOrderTimeOffset,
} from '@/store/ordersNew/deliverySelectors';
import { saveDeliveryDetails } from '@/store/ordersNew/orderActions';
import type { OrderRecord, OrderUID } from '@/store/ordersNew/orderTypes';

import { useChange } from '@/ui/time/useChange';
import { useOrderRequest } from '../../useOrderRequest';
import { checkForm, takeOffer, type ChosenTime, type DeliveryForm } from './deliveryForm';
import { useAddressSuggestions } from './useAddressSuggestions';
import { useDeliveryOffer } from './useDeliveryOffer';

const nameToday = (offset: number) =>
  momentFromTimestamp(nowInSeconds(), offset || undefined).format('DD MM YYYY');

export const textOf = ({ main, input }: GeocoderAddress) => main ?? input ?? '';

type Texts = Pick<DeliveryForm, 'addressDetails' | 'customerComment' | 'shopComment'>;

const textsOf = ({ addressDetails, customerComment, shopComment }: OrderRecord): Texts => ({
  addressDetails: addressDetails ?? '',
  customerComment: customerComment ?? '',
  shopComment: shopComment ?? '',
});

function useInitialForm(orderUID: OrderUID, order: OrderRecord) {
  const address = useAppSelector((state) => getOrderAddress(state, orderUID));
  const time = useAppSelector((state) => getOrderTimeAsTextIntervals(state, orderUID));
  const orderDay = useAppSelector((state) => getOrderDay(state, orderUID));
  const offset = useAppSelector((state) => getOrderTimeOffset(state, orderUID));
  return (): DeliveryForm => {
    const day = orderDay || nameToday(offset);
    return {
      ...textsOf(order),
      isDirty: false,
      address,
      addressAutocompleteDetails: { isClear: true },
      showAddressHints: false,
      day,
      time,
      timeDay: day,
      showIntervalMessage: false,
    };
  };
}

/** The delivery as it is being changed. It lives as long as the order is on screen. */
export function useDeliveryForm(orderUID: OrderUID, order: OrderRecord) {
  const dispatch = useAppDispatch();
  const send = useOrderRequest();
  const city = useAppSelector((state) => getOrderAddressCity(state, orderUID));
  const [form, setForm] = useState(useInitialForm(orderUID, order));
  const [isChecking, setChecking] = useState(false);
  const { suggestions, suggest } = useAddressSuggestions(city);
  const { offer, hasFailed, retry } = useDeliveryOffer(orderUID, form, (next) =>
    setForm((current) => takeOffer(current, next)),
  );
  const check = checkForm(form, offer, order.isPickup);
  const change = (fields: Partial<DeliveryForm>) => setForm((current) => ({ ...current, ...fields }));

  // What comes from the server takes its field, unless somebody has typed there.
  const texts = textsOf(order);
  const follow = (field: keyof Texts) => (previous: string) =>
    setForm((current) => (current[field] === previous ? { ...current, [field]: texts[field] } : current));
  useChange(texts.addressDetails, follow('addressDetails'));
  useChange(texts.customerComment, follow('customerComment'));
  useChange(texts.shopComment, follow('shopComment'));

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
    setForm((current) => {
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
    suggestions,
    isChecking,
    /** The times of the chosen day are on their way. */
    isWaiting: !hasFailed && offer.date !== form.day,
    hasFailed,
    retry,
    edit: (fields: Partial<DeliveryForm>) => change({ ...fields, isDirty: true }),
    typeAddress(address: string) {
      change({ address, addressAutocompleteDetails: {}, showAddressHints: true, isDirty: true });
      suggest(address);
    },
    pickSuggestion: (suggestion: GeocoderAddress) => void pickSuggestion(suggestion),
    focusAddress: () => change({ showAddressHints: true }),
    leaveAddress: () => check.isAddressValid && change({ showAddressHints: false }),
    chooseTime: (time?: ChosenTime) =>
      time && change({ time, timeDay: form.day, showIntervalMessage: false, isDirty: true }),
    save: () =>
      send(
        saveDeliveryDetails(orderUID, {
          ...form,
          details: form.addressAutocompleteDetails as { is_valid?: boolean },
        }),
      ),
  };
}
