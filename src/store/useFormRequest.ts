import { useCallback, useState } from 'react';

import { didSucceed, getFirstError } from '@/core/request/envelope';
import type { Outcome } from '@/core/store/types';

import { useRequest, type Request } from './useRequest';

interface Options {
  /** What a refusal without a reason means. */
  usualReason: string;
  isOpen: () => boolean;
}

/**
 * `useRequest` for a form that shows by itself why it was refused. A lost connection is told as everywhere: the form may
 * be sent again as it is, a refused one after the next change.
 */
export function useFormRequest({ usualReason, isOpen }: Options) {
  const [refusal, setRefusal] = useState('');
  const send = useRequest({ isOpen, isExplained: isOpen });
  const submit = async <T>(request: Request<T>): Promise<Outcome<T> | undefined> => {
    setRefusal('');
    const answer = await send(request);
    if (!answer || didSucceed(answer)) return answer;
    setRefusal(getFirstError({ payload: answer.value })?.msg || usualReason);
    return undefined;
  };
  return {
    submit,
    refusal,
    forgetRefusal: useCallback(() => setRefusal(''), []),
  };
}
