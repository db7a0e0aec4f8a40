import type { Fields } from '../Fields';

export type CountryName = 'Spain' | 'Germany' | 'Russia' | 'Belarus' | 'Kazakhstan' | 'Brazil' | 'USA';

export type City = { name: string; region: string; postalCode: string };

/** A street with the place of its first house. */
export type Street = { name: string; city: number; lat: number; lng: number };

/** A way to be paid, as the app offers it. */
export type PaymentScreen = { title: string; nav: string; type: string; business_form?: number };

/** Everything that sets the demo shop of one country apart from those of the others. */
export type Country = {
  /** The server's number of the country. */
  id: number;
  /** As phones name it. */
  code: string;
  name: CountryName;
  /** What phone numbers of the country begin with. */
  callingCodes: string[];
  /** A mobile number without its last six digits. */
  mobile: string;
  cluster: string;
  zone: string;
  currency: string;
  /** What a euro of the demo's prices comes to. */
  euro: number;
  /** How street and house are written. */
  address: string;
  /** What a region is called, where its name doesn't say it. */
  regionType?: string;
  /** The shop is in the first one. */
  cities: City[];
  /** Ten in the first city, two in the second and one in the third. The shop is in the first street. */
  streets: Street[];
  /** Director, manager, two couriers, two florists and the director of a shop that is still registering. */
  staff: string[];
  /** First and last names of the customers; where there are none, those of the demo stand. */
  people?: { first: string[]; last: string[] };
  paymentScreens: PaymentScreen[];
  requisites: Fields;
  /** The marketplace pays on fixed days, and nobody withdraws money. */
  hasPaymentDays?: boolean;
  /** Parcels of the marketplace go by post, to an address in these parts. */
  postalAddress?: Fields;
};

export const street = (name: string, lat: number, lng: number, city = 1): Street => ({
  name,
  city,
  lat,
  lng,
});

export const bankAccount = (title: string, business_form: number, nav = 'FinanceAccount') => ({
  title,
  nav,
  type: 'rs',
  business_form,
});

export const PAYPAL: PaymentScreen = { title: 'PayPal', nav: 'FinancePaypal', type: 'paypal' };
export const CARD: PaymentScreen = { title: 'Bank card', nav: 'FinanceCard', type: 'card' };
