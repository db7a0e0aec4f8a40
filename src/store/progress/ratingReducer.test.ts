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
