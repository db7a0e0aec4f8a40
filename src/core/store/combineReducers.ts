import type { AppAction } from '@/core/store/types';

export interface Reducer<S> {
  (state: S | undefined, action: AppAction): S;
  /** The types of the actions that can change its state. Without them it is asked about each action. */
  types?: string[];
}

/** A reducer for each part of a state. */
type Parts<S> = { [Name in keyof S]: Reducer<S[Name]> };

/**
 * One reducer of several, each of which keeps a part of the state. An action only goes to the parts that know its type,
 * which are few: at a start, and with each message and position, hundreds of others needn't run.
 */
export function combineReducers<S extends object>(parts: Parts<S>): Reducer<S> {
  type State = Record<string, unknown>;
  const reducers = parts as unknown as Record<string, Reducer<unknown>>;
  const names = Object.keys(reducers);
  const always = names.filter((name) => !reducers[name].types);
  const concerned: Record<string, string[]> = Object.create(null);
  for (const name of names) {
    for (const type of reducers[name].types ?? []) (concerned[type] ??= [...always]).push(name);
  }

  // Any other state may lack parts: one that an earlier version of the app has left, say.
  let complete: State | undefined;

  const askAll = (state: State | undefined, action: AppAction): State => {
    const next: State = {};
    for (const name of names) next[name] = reducers[name](state?.[name], action);
    const isSame = state && Object.keys(state).length === names.length;
    return isSame && names.every((name) => next[name] === state[name]) ? state : next;
  };

  const askConcerned = (state: State, action: AppAction): State => {
    let next = state;
    for (const name of concerned[action.type] ?? always) {
      const part = reducers[name](state[name], action);
      if (part === state[name]) continue;
      if (next === state) next = { ...state };
      next[name] = part;
    }
    return next;
  };

  const combined: Reducer<State> = (state, action) =>
    (complete = state && state === complete ? askConcerned(state, action) : askAll(state, action));
  if (always.length === 0) combined.types = Object.keys(concerned);
  return combined as unknown as Reducer<S>;
}
