export interface StartFacts {
  isStoreReady: boolean;
  /** The server's settings of this start are in. */
  hasSettings: boolean;
  /** Somebody is asking the server about the session: this screen, or the offline page. */
  isFetching: boolean;
  /** This start has heard about the session. */
  hasChecked: boolean;
  isLoggedIn: boolean;
}

/** `start` is for who has to log in, `enter` for who is. */
export type StartStep = 'wait' | 'check' | 'start' | 'enter';

/** What a start does next. */
export function whatNext(facts: StartFacts): StartStep {
  if (!facts.isStoreReady || !facts.hasSettings || facts.isFetching) return 'wait';
  if (!facts.hasChecked) return 'check';
  return facts.isLoggedIn ? 'enter' : 'start';
}
