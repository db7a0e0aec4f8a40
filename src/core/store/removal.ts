import { fulfilled, pending, rejected, type Handler, type HandlerTable } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';

/** An entry that the server has been asked to delete is out of sight at once, and back when the server refuses. */
export type Removable<T> = T & { isRemoving?: true };

/** Handlers for a list from which the request deletes the entry that `isMeant` finds by the `id` of its meta. */
export function removalHandlers<T extends object>(
  type: string,
  isMeant: (entry: T, id: unknown) => boolean,
): HandlerTable<Removable<T>[]> {
  const replaceMeant =
    (replace: (entry: Removable<T>) => Removable<T>[]): Handler<Removable<T>[]> =>
    (entries, { meta }: AppAction) => {
      const at = entries.findIndex((entry) => isMeant(entry, meta?.id));
      if (at < 0) return entries;
      return [...entries.slice(0, at), ...replace(entries[at]), ...entries.slice(at + 1)];
    };
  return {
    [pending(type)]: replaceMeant((entry) => [{ ...entry, isRemoving: true }]),
    [fulfilled(type)]: replaceMeant(() => []),
    [rejected(type)]: replaceMeant(({ isRemoving: _given, ...entry }) => [entry as Removable<T>]),
  };
}

export const withoutRemoved = <T>(entries: Removable<T>[]): T[] =>
  entries.filter((entry) => !entry.isRemoving);
