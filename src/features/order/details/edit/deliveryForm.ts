import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import type { AvailableIntervals } from '@/store/ordersNew/orderRequests';

/** A slot of the marketplace's list, or the order's own, which the list may not have. */
export interface ChosenTime {
  value: string;
  from: string;
  to: string;
  valid?: boolean;
}

/** What is known of the place that the address names: untouched, or the geocoder's word on it. */
type AddressFacts = Partial<GeocoderAddress> & { isClear?: boolean };

export interface DeliveryForm {
  isDirty: boolean;
  /** Day, time or address were changed: only then does the time have to be one that is offered. */
  isTimeOpen: boolean;
  address: string;
  addressAutocompleteDetails: AddressFacts;
  showAddressHints: boolean;
  addressDetails: string;
  /** For the shop. */
  customerComment: string;
  /** For the courier. */
  shopComment: string;
  /** "05 03 2026" */
  day: string;
  time: ChosenTime | null;
  /** The day that the time was chosen for. */
  timeDay: string;
  /** The form has chosen the time by itself. */
  showIntervalMessage: boolean;
}

/** The days and times that the marketplace offers; `date` is the day whose times they are. */
export type Offer = Pick<AvailableIntervals, 'date' | 'dates' | 'intervals'>;

const isOffered = (list: readonly { value: string; valid: boolean }[], value?: string) =>
  list.some((entry) => entry.value === value && entry.valid);

export function checkForm(form: DeliveryForm, offer: Offer, isPickup: boolean) {
  const { address, addressAutocompleteDetails: facts, day, time, isTimeOpen } = form;
  const isAddressValid = isPickup || (!!address.trim() && !!(facts.isClear || facts.is_valid));
  const isDayValid = !isTimeOpen || isOffered(offer.dates, day);
  // The times of another day must not go out with this one.
  const isTimeValid = !isTimeOpen || (offer.date === day && isOffered(offer.intervals, time?.value));
  return {
    isAddressValid,
    isDayValid,
    isTimeValid,
    isFilled: form.isDirty && isAddressValid && isDayValid && isTimeValid,
  };
}

/**
 * The form after the marketplace has said which times it offers. A time that still holds is kept; otherwise the
 * nearest one is chosen, and the form says so.
 */
export function takeOffer(form: DeliveryForm, { date, intervals }: Offer): DeliveryForm {
  if (!form.isTimeOpen || date !== form.day) return form;
  if (form.timeDay === date && isOffered(intervals, form.time?.value)) return form;
  const [nearest] = intervals;
  return nearest ? { ...form, time: nearest, timeDay: date, showIntervalMessage: true } : form;
}
