import { PROGRESS_FETCH_RATING, PROGRESS_FETCH_RATING_ADDITIONAL } from '@/core/store/actionTypes';
import { fulfilled } from '@/core/store/reducerToolkit';
import { rating } from '@/store/progress/ratingReducer';

const answer = (type: string, ...reviews: [number, string][]) => ({
  type: fulfilled(type),
  payload: { data: { result: { review_list: reviews.map(([orderId, text]) => ({ orderId, text })) } } },
});

test('a review that comes again replaces the first one in its place', () => {
  const first = rating(undefined, answer(PROGRESS_FETCH_RATING, [1, 'a'], [2, 'b'], [1, 'c']));
  const texts = ({ details }: typeof first) => details.reviewList[0].map(({ text }) => text);
  expect(texts(first)).toEqual(['c', 'b']);
  const second = rating(first, answer(PROGRESS_FETCH_RATING_ADDITIONAL, [2, 'd'], [3, 'e']));
  expect(texts(second)).toEqual(['c', 'd', 'e']);
  // The marketplace counts both reviews of an order, and a further page begins behind all of them.
  expect(second.details.received[0]).toBe(5);
});

test('reviews that came while the first ones were being read anew stay behind them', () => {
  const overview = (count: number, ...ids: number[]) => ({
    type: fulfilled(PROGRESS_FETCH_RATING),
    payload: {
      data: { result: { review_list: ids.map((orderId) => ({ orderId })), review_ratings: { count } } },
    },
  });
  const loaded = [overview(4, 1, 2), answer(PROGRESS_FETCH_RATING_ADDITIONAL, [3, 'c'], [4, 'd'])];
  const after = (...actions: (typeof loaded)[number][]) =>
    actions
      .reduce<ReturnType<typeof rating> | undefined>(rating, undefined)!
      .details.reviewList[0].map(({ orderId }) => orderId);
  expect(after(...loaded, overview(5, 9, 1))).toEqual([9, 1, 2, 3, 4]);
  expect(after(...loaded, overview(2, 9, 1))).toEqual([9, 1]);
  // As many as were there: one was withdrawn meanwhile.
  expect(after(overview(3, 1, 2), overview(3, 1, 3))).toEqual([1, 3]);
});
