import { isMeaningful } from '../isMeaningful';

/** Why the shop refuses an order, by the server's numbers. */
export const REASON = { NO_FLOWERS: 1, ANOTHER: 6 } as const;

/** Whether an order may be refused for this. Any other reason has to be put in words. */
export const isReasonGiven = (reason: number, text: string) =>
  reason === REASON.NO_FLOWERS || (reason === REASON.ANOTHER && isMeaningful(text));

/** Whether a refusal costs the shop something. A text of zeros is no penalty either. */
export const hasPenalty = (penalty?: number | string | null) => Boolean(penalty) && Number(penalty) !== 0;
