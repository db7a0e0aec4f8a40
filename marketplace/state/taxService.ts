import { HERE } from '../here';
import { keep } from '../keep';

type Notice = {
  notification_id: number;
  title: string;
  message: string;
  status: 'NEW' | 'OLD';
  created_at: string;
};

export type TaxService = {
  request_status: 'NOT_REQUESTED' | 'IN_PROGRESS' | 'COMPLETED' | 'FAILED';
  /** When the shop asked to be bound, in milliseconds. */
  askedAt: number;
  /** A tax number that the service will turn down. */
  isDoomed: boolean;
  /** Why the marketplace may no longer issue receipts: 12, 14 or 15; 0 while it may. */
  ban: number;
  notices: Notice[];
};

const DAY = 24 * 60 * 60 * 1000;
/** Long enough to read the instructions. */
const TIME_TO_APPROVE = 15_000;

const daysAgo = (days: number) =>
  new Date(Date.now() - days * DAY).toISOString().slice(0, 19).replace('T', ' ');

const createTaxService = (): TaxService => ({
  request_status: 'NOT_REQUESTED',
  askedAt: 0,
  isDoomed: false,
  ban: 0,
  notices: [
    {
      notification_id: 704,
      title: 'Your tax for last month is ready',
      message:
        'The tax on your professional income is 3,412 roubles. Pay it by the 28th, or switch on automatic ' +
        'payments and never think of it again.',
      status: 'NEW',
      created_at: daysAgo(1),
    },
    {
      notification_id: 698,
      title: 'A receipt was cancelled',
      message: 'The receipt for order 48924 was cancelled because the customer got the money back.',
      status: 'NEW',
      created_at: daysAgo(9),
    },
    {
      notification_id: 671,
      title: 'You have used half of this year’s income limit',
      message:
        'A self-employed person may earn 2.4 million roubles a year. You have earned 1.2 million so far.',
      status: 'OLD',
      created_at: daysAgo(26),
    },
    {
      notification_id: 640,
      title: 'Welcome',
      message:
        'From now on the marketplace issues the receipts for your orders, and you find our messages here.',
      status: 'OLD',
      created_at: daysAgo(61),
    },
  ],
});

const WELCOME = 705;

const createWelcome = (): Notice => ({
  notification_id: WELCOME,
  title: 'The marketplace is connected',
  message: 'You have approved the request. Receipts for your orders are issued from today on.',
  status: 'NEW',
  created_at: daysAgo(0),
});

const services = keep((): Record<number, TaxService> => ({}));

/** Who asked to be bound approves it in the tax service's own app; here that happens by itself. */
export function taxServiceOf(shopId: number): TaxService {
  const service = (services[shopId] ??= createTaxService());
  if (service.request_status === 'IN_PROGRESS' && Date.now() - service.askedAt > TIME_TO_APPROVE) {
    service.request_status = service.isDoomed ? 'FAILED' : 'COMPLETED';
    if (!service.isDoomed)
      service.notices = [
        createWelcome(),
        ...service.notices.filter(({ notification_id: id }) => id !== WELCOME),
      ];
  }
  return service;
}

export const APPROVAL_STEPS = {
  title: 'Approve the request in the tax service’s app',
  info: [
    { txt: 'Open the app and choose “Other”, then “Partners”.', img: `${HERE}/pictures/logo-partners.svg` },
    { txt: 'Find the marketplace in the list and tap “Allow”.', img: `${HERE}/pictures/logo-allow.svg` },
    { txt: 'Come back here and check the status.', img: `${HERE}/pictures/bouquet-approved.svg` },
  ],
};
