import { useEffect, useRef, useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import type { Outcome, RequestAction } from '@/core/store/types';
import { inBackground } from '@/core/request/inBackground';
import { insist } from '@/core/request/insist';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  cleanRatingData,
  getRatingData,
  getRatingDataAdditional,
  getRatingFeedback,
} from '@/store/progress/progressActions';
import { getProgressRatingInfo } from '@/store/progress/selectors';
import type { Mark } from '@/store/progress/types';
import type { AppThunk } from '@/store/types';
import { useLoading } from '@/store/useLoading';
import { useRenewal } from '@/store/useRenewal';

type Reading = RequestAction | AppThunk<Promise<Outcome | undefined>>;

const QUIET = { isLoading: false };

/** The reviews of all marks (0) or of one, page by page, and what became of the last question. */
export function useReviews() {
  const dispatch = useAppDispatch();
  const { reviewList, received, reviewRatings } = useAppSelector(getProgressRatingInfo);
  const [mark, setMark] = useState<Mark | 0>(0);
  const reviews = reviewList[mark];
  const overview = useLoading(getRatingData(received[0] || undefined));
  useEffect(() => () => void dispatch(cleanRatingData()), [dispatch]);

  const [reading, setReading] = useState<{ isLoading: boolean; failed?: Reading }>(QUIET);
  const latest = useRef(0);
  const read = async (request: Reading, isRenewal = false) => {
    const number = (latest.current += 1);
    setReading(({ failed }) => ({ isLoading: true, failed: isRenewal ? failed : undefined }));
    const outcome = await dispatch(
      insist(isRenewal ? inBackground(request) : request) as RequestAction,
    ).catch(() => undefined);
    if (number !== latest.current) return;
    const isAnswered = outcome?.isOutdated || didSucceed(outcome);
    setReading({ isLoading: false, failed: isAnswered ? undefined : request });
  };

  const readMore = () =>
    read(mark ? getRatingFeedback(mark, received[mark]) : getRatingDataAdditional(received[0]));
  const choose = (chosen: Mark | 0) => {
    setMark(chosen);
    if (chosen && !reviewList[chosen].length) {
      void read(getRatingFeedback(chosen));
      return;
    }
    latest.current += 1;
    setReading(QUIET);
  };
  const { isLoading, failed } = reading;
  // Whoever comes back from an order may have opened a review that was withheld.
  useRenewal(() => {
    if (failed) void read(failed, true);
    else if (mark && received[mark]) void read(getRatingFeedback(mark, 0, received[mark], true), true);
  }, !!failed);

  const total = (mark ? reviewRatings[`orders_count_${mark}`] : reviewRatings.count) ?? 0;
  return {
    mark,
    choose,
    reviews,
    hasMore: received[mark] < total,
    readMore,
    isReading: isLoading,
    /** Asks again for what didn't come. */
    retry: failed && (() => void read(failed)),
    overview,
  };
}
