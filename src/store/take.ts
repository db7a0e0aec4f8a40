import { createExtractor, fulfilled, type HandlerTable } from '@/core/store/reducerToolkit';

/** Takes the value at a path of the answers to these types. An answer that has none there changes nothing. */
export const take = <S>(types: string[], ...path: string[]): HandlerTable<S> =>
  fulfilled<S>(types, createExtractor<S>(path));

/** The same, but an empty value changes nothing either. */
export const takeFilled = <S>(types: string[], ...path: string[]): HandlerTable<S> =>
  fulfilled<S>(
    types,
    createExtractor<S>(path, (value: S, state) => value || state),
  );

/** Takes a whole number, which the server may write as a text. */
export const takeNumber = (types: string[], ...path: string[]): HandlerTable<number> =>
  fulfilled<number>(
    types,
    createExtractor<number>(path, (value: number | string, state) => {
      const number = parseInt(String(value), 10);
      return Number.isNaN(number) ? state : number;
    }),
  );

/** Takes what the request sent, once the server has accepted it. */
export const takeSent = (type: string, field: string): HandlerTable<string> => ({
  [fulfilled(type)]: (_state, { meta }) => (meta?.[field] as string | undefined) ?? '',
});
