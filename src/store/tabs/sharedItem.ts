import { createListeners } from '@/platform/createListeners';
import { KEPT_VERSION } from '@/store/readKept';
import { takeChanges, withoutAddresses } from '@/store/tabs/takeChanges';

/** Each slice is a text of its own. */
type Slices = Record<string, string | undefined>;

interface News {
  name: string;
  before?: string;
  now?: string;
}

const KEY = 'root';

const parse = (text?: string | null): unknown => {
  try {
    return JSON.parse(text || 'null');
  } catch {
    return null;
  }
};

/** Whether another tab's app keeps things in a form that this one doesn't know. */
const isNewer = (persist?: string) =>
  ((parse(persist) as { version?: number } | null)?.version ?? 0) > KEPT_VERSION;

const readHeld = () => parse(localStorage.getItem(KEY)) as Slices | null;

/** The slices as this tab has last read or written them, with what it has taken over since. */
let known: Slices = {};
/** Slices into which something was taken over: another tab may not have kept it together with its own changes. */
const joined = new Set<string>();

/**
 * Tabs tell each other what they change: what is kept may lack, for a moment, what two of them have written at the same
 * time.
 */
const channel = new BroadcastChannel(KEY);
const untaken: News[] = [];
const arrivals = createListeners();
channel.onmessage = ({ data }: MessageEvent<News[]>) => {
  // A newer app has rewritten what is kept: this page would spoil it, and finds all of it again as that app.
  if (data.some(({ name, now }) => name === '_persist' && isNewer(now))) return window.location.reload();
  untaken.push(...data);
  arrivals.tell();
};

/** The kept slices of a browser. All its tabs write into the same item, each only what it has changed. */
export const sharedItem = {
  async getItem(): Promise<string | null> {
    known = readHeld() ?? {};
    return localStorage.getItem(KEY);
  },
  async setItem(_key: string, item: string): Promise<void> {
    const mine = JSON.parse(item) as Slices;
    const changed = Object.keys(mine).filter((name) => mine[name] !== known[name]);
    const news = changed.map((name): News => ({ name, before: known[name], now: mine[name] }));
    const held = readHeld();
    const own = Object.fromEntries([...changed, ...joined].map((name) => [name, mine[name]]));
    known = mine;
    joined.clear();
    if (news.length) channel.postMessage(news);
    localStorage.setItem(KEY, JSON.stringify(held ? { ...held, ...own } : mine));
  },
  removeItem: async (): Promise<void> => localStorage.removeItem(KEY),

  onNews: arrivals.subscribe,

  /** Puts onto these slices what other tabs have changed since this was last asked. */
  takeNews<S extends { auth: { token: string } }>(slices: S): S {
    const next: Record<string, unknown> & S = { ...slices };
    for (const { name, before, now } of untaken.splice(0)) {
      if (!(name in slices) || !now || withoutAddresses(before) === withoutAddresses(now)) continue;
      const [was, is] = [parse(before), parse(now)];
      // The end of an old session must not end one that was opened since.
      if (name === 'auth' && ((was as S['auth'] | null)?.token ?? '') !== next.auth.token) continue;
      known = { ...known, [name]: JSON.stringify(takeChanges(parse(known[name]), was, is)) };
      joined.add(name);
      (next as Record<string, unknown>)[name] = takeChanges(next[name], was, is);
    }
    return next;
  },
};
