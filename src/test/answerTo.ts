import { readAnswer } from '@/core/answers/readAnswer';
import type { RequestKind } from '@/core/request/defineRequest';
import { fulfilled } from '@/core/store/reducerToolkit';
import type { AppAction } from '@/core/store/types';

/** What the reducers get when the marketplace answers a request with this result. */
export function answerTo<T, M extends object>(
  kind: RequestKind<T, M>,
  result: unknown,
  meta?: Partial<M>,
): AppAction {
  const question = kind({ endpoint: '' });
  const payload = readAnswer(kind.type, { data: { status: 1, result }, config: {} }, question);
  return {
    type: fulfilled(kind.type),
    payload,
    ...(meta && { meta }),
    ...(question.news && { news: question.news }),
  };
}
