import { now } from '../clock';
import { HERE } from '../here';
import { keep } from '../keep';
import { MANAGER } from './staff';
import type { User } from './users';

const DAY = 24 * 60 * 60;
const TIME_TO_READ = 7 * DAY;

export const NOTHING = 1;
const WAITING = 2;
const EXPIRED = 3;

export type Agreement = { status: number; dismissed_at: number | null; dismiss_expire_at: number | null };

export const changedDocuments = [
  {
    document_id: 11,
    title: 'Terms of Service',
    link: `${HERE}/pages/terms-of-service`,
    change_date: now() - 3 * DAY,
  },
  {
    document_id: 12,
    title: 'Delivery and returns',
    link: `${HERE}/pages/delivery-and-returns`,
    change_date: now() - 3 * DAY,
  },
  {
    document_id: 13,
    title: 'Personal data policy',
    link: `${HERE}/pages/personal-data`,
    change_date: now() - 9 * DAY,
  },
];

const kept = keep((): Record<number, Agreement> => ({}));

/** Managers are asked at once, directors have put it off already, the others have nothing to agree to. */
const firstAgreement = ({ role }: User): Agreement => {
  if (role === MANAGER) return { status: WAITING, dismissed_at: null, dismiss_expire_at: null };
  if (role > MANAGER) return { status: NOTHING, dismissed_at: null, dismiss_expire_at: null };
  return { status: WAITING, dismissed_at: now() - 2 * DAY, dismiss_expire_at: now() + 5 * DAY };
};

export function agreementOf(user: User): Agreement {
  const agreement = (kept[user.id] ??= firstAgreement(user));
  const isOver = agreement.dismiss_expire_at && agreement.dismiss_expire_at < now();
  if (isOver && agreement.status === WAITING) agreement.status = EXPIRED;
  return agreement;
}

export const agree = (user: User) =>
  Object.assign(agreementOf(user), { status: NOTHING, dismissed_at: null, dismiss_expire_at: null });

/** Works once: the date that was given then stays. */
export function putOff(user: User) {
  const agreement = agreementOf(user);
  if (agreement.status === WAITING && !agreement.dismiss_expire_at) {
    Object.assign(agreement, { dismissed_at: now(), dismiss_expire_at: now() + TIME_TO_READ });
  }
  return agreement;
}
