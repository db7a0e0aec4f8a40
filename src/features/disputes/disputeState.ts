import type { DisputeRecord } from '@/store/chats/chatRecords';

/** What a dispute asks of the shop. */
export const STATUS = {
  /** The chat has no record of a dispute. */
  LEGACY: 'LEGACY',
  /** The shop accepts or declines what the customer wants. */
  NEW: 'NEW',
  /** The shop has promised to bring something. */
  DELIVERY: 'DELIVERY',
  /** Both find a way in the chat; the shop says when it is done. */
  IN_PROCESS: 'IN_PROCESS',
  CLOSED: 'CLOSED',
  /** The customer has to confirm what the shop has reported. */
  WAITING: 'WAITING',
} as const;
export type DisputeStatus = keyof typeof STATUS;

export const DELIVERY_TYPE = { NONE: 'NONE', REPLACEMENT: 'REPLACEMENT', COMPLIMENT: 'COMPLIMENT' } as const;
type DeliveryType = keyof typeof DELIVERY_TYPE;

type Outcome = DisputeRecord['outcomeInt'];

/** The server's codes for what the customer wants are texts: the number 1 is none of them. */
const DELIVERIES: Partial<Record<string, DeliveryType>> = {
  '1': DELIVERY_TYPE.REPLACEMENT,
  '7': DELIVERY_TYPE.COMPLIMENT,
  '9': DELIVERY_TYPE.REPLACEMENT,
};
const REFUNDS: Outcome[] = ['2', '3', '4', '5', '6', '8'];
const UNDECIDED = '0';

export const getDeliveryType = ({ outcomeInt: outcome }: DisputeRecord): DeliveryType =>
  (typeof outcome === 'string' && DELIVERIES[outcome]) || DELIVERY_TYPE.NONE;

export const isOutcomeDelivery = (outcome: Outcome) =>
  getDeliveryType({ outcomeInt: outcome }) !== DELIVERY_TYPE.NONE;

export const isOutcomeRefund = (outcome: Outcome) => REFUNDS.includes(outcome);

/** This one code also comes as a number. */
const isOutcomeOther = (outcome: Outcome) => Number(outcome) === 10;

export const isPaidByCash = ({ cash }: DisputeRecord) => Boolean(cash);

export function getStatus(dispute: DisputeRecord | null | undefined): DisputeStatus {
  if (!dispute) return STATUS.LEGACY;
  if (dispute.closed !== '0') return STATUS.CLOSED;

  const { outcomeInt: outcome, shop_agreed: decision } = dispute;
  const isAccepted = decision === '1';
  const isSolved = dispute.shop_solved === '1';
  if (decision === '2') return isSolved ? STATUS.WAITING : STATUS.IN_PROCESS;
  if (isAccepted && isOutcomeDelivery(outcome)) {
    return dispute.deliver === '1' ? STATUS.WAITING : STATUS.DELIVERY;
  }
  if (outcome === UNDECIDED || isOutcomeRefund(outcome) || isOutcomeOther(outcome)) {
    if (isSolved) return STATUS.WAITING;
    return isAccepted || outcome === UNDECIDED ? STATUS.IN_PROCESS : STATUS.NEW;
  }
  return isAccepted && isPaidByCash(dispute) ? STATUS.IN_PROCESS : STATUS.NEW;
}
