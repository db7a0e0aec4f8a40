import type { Answer, ApiError, Base } from './api';
import { say } from './conversation';
import { inDialect } from './dialect';
import type { Fields } from './Fields';
import { resetState } from './keep';
import { live } from './live';
import { mangle } from './mangle';
import type { Outcome } from './Outcome';
import { push, type PushMessage } from './push';
import { change, type Change } from './state/change';
import { chatsOf } from './state/chats';
import { endSessions } from './state/users';

/** What happens to the next requests of an endpoint in place of, or before, their usual answer. */
type Plan = {
  endpoint: string;
  /** How many requests it holds for; 1 when absent, `Infinity` until a reset. */
  times?: number;
  /** Milliseconds to wait before answering. */
  delay?: number;
  /** Answer only after a `release` of this endpoint. */
  hold?: boolean;
  /** Break the connection without an answer. */
  drop?: boolean;
  /** Do what is asked for, and break the connection before the answer. */
  lose?: boolean;
  /** HTTP status of the answer. */
  http?: number;
  /** Refuse with this error. */
  refuse?: Partial<ApiError>;
  /** Answer with this result. */
  result?: unknown;
  /** Answer with this whole body. */
  body?: unknown;
  /** Answer as usual, with every text or number made as awkward as it may come. */
  mangle?: 'texts' | 'numbers';
};

export type LoggedRequest = {
  method: string;
  base: Base;
  endpoint: string;
  query: Fields;
  body: Fields;
  files: string[];
};

export type ControlOrder = {
  next?: Plan;
  release?: string;
  gone?: boolean;
  change?: Change;
  publish?: { shopId?: number; event: string; payload?: unknown };
  /** Has the other side of a chat say something, or send the picture of an address. */
  say?: { chatId: number; text: string; isPicture?: boolean; shopId?: number };
  push?: PushMessage;
  endSessions?: boolean;
  endInvitations?: boolean;
  /** Every answer is written as a loosely typed server would, until a reset. */
  dialect?: boolean;
  forgetRequests?: boolean;
  reset?: boolean;
};

let isGone = false;
let hasDialect = false;
let plans: Plan[] = [];
let requests: LoggedRequest[] = [];
const held = new Map<string, (() => void)[]>();
/** How often everything has begun anew: what was held before that has no part in it. */
let resets = 0;

const release = (endpoint: string) => {
  const waiting = held.get(endpoint);
  held.delete(endpoint);
  waiting?.forEach((resume) => resume());
  // The one to be released may still be on its way here.
  const awaited = waiting ? undefined : plans.find((plan) => plan.endpoint === endpoint && plan.hold);
  if (awaited) awaited.hold = false;
};

function startAgain() {
  isGone = false;
  hasDialect = false;
  plans = [];
  requests = [];
  resets += 1;
  for (const endpoint of [...held.keys()]) release(endpoint);
  resetState();
}

function goAway() {
  isGone = true;
  live.disconnectAll();
  push.disconnectAll();
}

export const isServerGone = () => isGone;
export const logRequest = (request: LoggedRequest) => requests.push(request);

function takePlan(endpoint: string): Plan | undefined {
  const plan = plans.find((candidate) => candidate.endpoint === endpoint);
  if (!plan) return undefined;
  plan.times = (plan.times ?? 1) - 1;
  if (plan.times < 1) plans = plans.filter((candidate) => candidate !== plan);
  return plan;
}

/** Answers a request as planned, or as usual when nothing is planned for it. */
export async function follow(endpoint: string, usual: () => Promise<Outcome>): Promise<Outcome> {
  const outcome = await followPlan(endpoint, usual);
  return hasDialect ? inDialect(endpoint, outcome) : outcome;
}

async function followPlan(endpoint: string, usual: () => Promise<Outcome>): Promise<Outcome> {
  const plan = takePlan(endpoint);
  if (!plan) return usual();
  if (plan.delay) await new Promise((resolve) => setTimeout(resolve, plan.delay));
  if (plan.hold) {
    const before = resets;
    await new Promise<void>((resolve) => {
      held.set(endpoint, [...(held.get(endpoint) ?? []), resolve]);
    });
    if (before !== resets) return 'dropped';
  }
  if (plan.drop) return 'dropped';
  if (plan.lose) {
    await usual();
    return 'dropped';
  }

  const http = plan.http ?? 200;
  if ('body' in plan) return { http, body: plan.body };
  if (plan.refuse) {
    const error: ApiError = { code: 1, msg: 'Refused', ...plan.refuse };
    return { http, body: { status: 0, errors: [error] } satisfies Answer };
  }
  if (plan.mangle) return mangle(await usual(), plan.mangle);
  if ('result' in plan) {
    return { http, body: { status: 1, result: plan.result, errors: [] } satisfies Answer };
  }
  // An error status alone stands for a server that broke before it did anything.
  return plan.http ? { http, body: {} } : usual();
}

/** Carries out the parts of an order from top to bottom and returns the requests received so far. */
export function control(order: ControlOrder) {
  if (order.reset) startAgain();
  if (order.forgetRequests) requests = [];
  if (order.endSessions) endSessions();
  if (order.endInvitations) live.endInvitations();
  if (order.dialect) hasDialect = true;
  if (order.gone !== undefined) {
    if (order.gone) goAway();
    else isGone = false;
  }
  if (order.change) change(order.change);
  if (order.next) plans.push(order.next);
  if (order.release) release(order.release);
  if (order.publish) {
    const { shopId = 1, event, payload } = order.publish;
    live.publish(shopId, event, payload);
  }
  if (order.say) {
    const { chatId, text, isPicture, shopId = 1 } = order.say;
    const chat = chatsOf(shopId).find(({ id }) => id === chatId);
    if (chat) say(chat, chat.partner, text, isPicture ? 'image' : 'text');
  }
  const pushed = order.push ? push.deliver(order.push) : 0;
  return { pushed, requests };
}
