/*
 * Rates a customer, and after them the courier who brought the order, and checks the exact bodies
 * that are sent. The orders are picked by what has already been said about them, and one is
 * changed in the marketplace's records before it is opened. Refusals and lost answers come between
 * the taps, and what was typed has to be there for the next try.
 */
import { control, expect, loseAnswer, test } from './journey';
import { openOrder, readRefusal, recordOf, requestsTo, startAtOrder } from './orderScreen';

/**
 * Neither side's rating is shown yet: the customer's own words appear once the shop has given its
 * rating.
 */
const UNRATED = 50380;
/** Its customer has been rated, and has said nothing. */
const WITHOUT_REVIEW = 50364;
/** Brought by one of the marketplace's couriers. */
const BROUGHT = 50375;

test('a customer is rated, and neither a refusal nor a lost connection costs the words', async ({ page }) => {
  await startAtOrder(page, UNRATED);
  await page.getByTestId('btn_client_review_start').click();
  const next = page.getByTestId('btn_client_review_send');
  const comment = page.getByTestId('input_client_review_comment');
  // The stars decide what the comment asks for: details at three, nice words at four.
  await page.getByTestId('review_stars_3').click();
  await expect(comment).toHaveAttribute('placeholder', /provide details/);
  await page.getByTestId('review_stars_4').click();
  await expect(comment).toHaveAttribute('placeholder', /nice words/);
  // Stars alone aren't enough here; the button comes with the comment.
  await expect(next).toBeHidden();
  await comment.fill('Came on time & was kind');
  await comment.blur();

  control({ next: { endpoint: 'order/userReview/', refuse: { msg: 'Too early' } } });
  await next.click();
  await readRefusal(page, 'Too early');
  // The second failure differs from the first: there is no word from the marketplace at all, and
  // the user is asked to try again.
  await loseAnswer(page, 'order/userReview/', () => next.click());
  await readRefusal(page, 'Try again');
  await expect(comment).toHaveValue('Came on time & was kind');

  // On the way back it is asked for.
  await page.goBack();
  // The question on the way back is cancelled, so the rating stays open with its words and can be
  // sent once more.
  await page.getByText('Cancel', { exact: true }).click();
  await next.click();
  await expect(page.getByText('Thank you for the rating!')).toBeVisible();
  await expect(comment).toHaveValue('Came on time & was kind');
  await page.getByText('Ok', { exact: true }).click();
  // The customer's own one is shown from now on.
  await expect(page.getByText('The peonies opened over the weekend')).toBeVisible();
  // The earlier tries are recorded too, hence the last one. The comparison is exact: numbers go as
  // strings, and the ampersand arrives as it was typed.
  expect(requestsTo('order/userReview/').at(-1)?.body).toEqual({
    user_id: String(recordOf(UNRATED).fields.user),
    order_id: String(UNRATED),
    rate: '4',
    text: 'Came on time & was kind',
  });
  // For contrast, an order whose customer has said nothing shows the shop's own words instead.
  await openOrder(page, WITHOUT_REVIEW);
  await expect(page.getByText('Feedback for the customer')).toBeVisible();
});

test('after the customer comes the marketplace’s courier, in two steps', async ({ page }) => {
  // Has to be set before the order is opened; the review then begins with the customer and not
  // with the courier.
  recordOf(BROUGHT).fields.hasUserReview = 0;
  await startAtOrder(page, BROUGHT);
  await page.getByTestId('btn_client_review_start').click();
  await page.getByTestId('review_stars_5').click();
  await page.getByTestId('input_client_review_comment').fill('A pleasure');
  await page.getByTestId('input_client_review_comment').blur();
  await page.getByTestId('btn_client_review_send').click();

  await expect(page.getByRole('heading', { name: 'Rate the courier' })).toBeVisible();
  const next = page.getByTestId('btn_courier_review_next');
  await page.getByTestId('review_stars_2').click();
  await next.click();
  // The first tap has led from the stars to the details. There the button is away until something
  // has been chosen.
  await expect(next).toBeHidden();
  await page.getByTestId('courier_punctuality_rating_1').click();
  await page.getByTestId('courier_whitelist').click();
  // The two lists exclude each other: the later choice takes back the earlier one, so the body
  // says blacklist 'true' and whitelist 'false'.
  await page.getByTestId('courier_blacklist').click();
  // A refusal without a message of its own; the app then has to find a word itself.
  control({ next: { endpoint: 'review/addQvDelivery/', refuse: {} } });
  await next.click();
  await readRefusal(page, 'Refused');
  await next.click();
  await page.getByText('Ok', { exact: true }).click();
  // Ratings that weren't given are sent as empty strings, not left out, and an exact comparison
  // holds the app to it.
  expect(requestsTo('review/addQvDelivery/').at(-1)?.body).toEqual({
    order_id: String(BROUGHT),
    rating: '2',
    comment: '',
    appearance_rating: '',
    civility_rating: '',
    language_knowledge_rating: '',
    city_knowledge_rating: '',
    punctuality_rating: '1',
    blacklist: 'true',
    whitelist: 'false',
  });
  // The courier's review stood in the place of the customer's.
  await expect(page.getByText(`№${BROUGHT}`)).toBeVisible();
});
