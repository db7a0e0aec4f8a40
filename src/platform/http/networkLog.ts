import { createWatched } from '../createWatched';

/** As it went, secrets included: whoever shows it empties them. */
export interface LoggedRequest {
  id: number;
  method: string;
  url: string;
  startedAt: number;
  duration?: number;
  /** Absent while it runs and when no answer came. */
  status?: number;
  answer?: unknown;
}

const KEPT = 300;

let isStarted = false;
let nextId = 1;
const entries = createWatched<readonly LoggedRequest[]>([]);

/** The requests of this run, for the developer overlay. Nothing is kept unless it was started. */
export const networkLog = {
  start() {
    isStarted = true;
  },
  /** Notes a request; the returned function notes its end. */
  begin(method: string, url: string): (status?: number, answer?: unknown) => void {
    if (!isStarted) return () => undefined;
    const entry: LoggedRequest = { id: nextId++, method, url, startedAt: Date.now() };
    entries.set([...entries.get(), entry].slice(-KEPT));
    return (status, answer) => {
      const ended = { ...entry, status, answer, duration: Date.now() - entry.startedAt };
      entries.set(entries.get().map((other) => (other.id === entry.id ? ended : other)));
    };
  },
  clear: () => entries.set([]),
  getEntries: entries.get,
  subscribe: entries.subscribe,
};
