import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { didSucceed } from '@/core/request/envelope';
import type { Outcome, RequestAction } from '@/core/store/types';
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
import { useChange } from '@/ui/time/useChange';

type Reading = RequestAction | AppThunk<Promise<Outcome | undefined>>;

const QUIET = { isLoading: false };

/** The reviews of all marks (0) or of one, page by page, and what became of the last question. */
export function useReviews() {
  const dispatch = useAppDispatch();
  const { reviewList, reviewRatings } = useAppSelector(getProgressRatingInfo);
  const [mark, setMark] = useState<Mark | 0>(0);
  const reviews = reviewList[mark];
  const overview = useLoading(getRatingData());
  useEffect(() => () => void dispatch(cleanRatingData()), [dispatch]);

  const [reading, setReading] = useState<{ isLoading: boolean; failed?: Reading }>(QUIET);
  const latest = useRef(0);
  const read = async (request: Reading) => {
    const number = (latest.current += 1);
    setReading({ isLoading: true });
    const outcome = await dispatch(insist(request) as RequestAction).catch(() => undefined);
    if (number !== latest.current) return;
    const isAnswered = outcome?.isOutdated || didSucceed(outcome);
    setReading({ isLoading: false, failed: isAnswered ? undefined : request });
  };

  const readMore = () =>
    read(mark ? getRatingFeedback(mark, reviews.length) : getRatingDataAdditional(reviews.length));
  const choose = (chosen: Mark | 0) => {
    setMark(chosen);
    if (chosen && !reviewList[chosen].length) {
      void read(getRatingFeedback(chosen));
      return;
    }
    latest.current += 1;
    setReading(QUIET);
  };
  // Whoever comes back from an order may have opened a review that was withheld.
  useChange(useIsFocused(), (wasFocused) => {
    if (wasFocused || !reviews.length) return;
    const length = reviews.length;
    void read(mark ? getRatingFeedback(mark, 0, length, true) : getRatingData(length));
  });

  const { isLoading, failed } = reading;
  const total = (mark ? reviewRatings[`orders_count_${mark}`] : reviewRatings.count) ?? 0;
  return {
    mark,
    choose,
    reviews,
    hasMore: reviews.length < total,
    readMore,
    isReading: isLoading,
    /** Asks again for what didn't come. */
    retry: failed && (() => void read(failed)),
    overview,
  };
}
