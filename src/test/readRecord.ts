import { getResult } from '@/core/request/envelope';
import type { Outcome } from '@/core/store/types';
import { markOf, type AnyChange, type Wish } from '@/store/changes/defineChange';
import type { AppStore } from '@/store/createAppStore';

/** What the marketplace holds of the matter that a change is about, field by field. */
export async function readRecord({ dispatch }: AppStore, change: AnyChange, sent: unknown) {
  const { read, record } = change as Wish<any, any, any, any, any>;
  const mark = markOf(change, sent);
  const outcome = (await dispatch(read(mark) as never)) as unknown as Outcome | undefined;
  return record(getResult({ payload: outcome?.value }), mark) as Record<string, unknown> | undefined;
}
