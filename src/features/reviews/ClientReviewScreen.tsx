import { useState } from 'react';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { didSucceed } from '@/core/request/envelope';
import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isCourierUnrated } from '@/store/ordersNew/courierRating';
import type { OrderRecord, OrderUID } from '@/store/ordersNew/orderTypes';
import { submit } from '@/store/ordersNew/reviewActions';
import { getClientReviewSubmitStatus } from '@/store/ordersNew/reviewSelectors';
import { getOrder } from '@/store/ordersNew/selectors';
import type { AppThunk } from '@/store/types';
import { useRequest } from '@/store/useRequest';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import { useLeaveGuard } from '@/ui/screens/useLeaveGuard';
import { rem } from '@/ui/theme/theme';

import { CustomerPicture } from './CustomerPicture';
import { RatingQuestion } from './RatingQuestion';
import { sendReview } from './sendReview';
import { thankForRating } from './thankForRating';

const readOrder =
  (orderUID: OrderUID): AppThunk<OrderRecord | undefined> =>
  (_dispatch, getState) =>
    getOrder(getState(), orderUID);

/** The shop says how its customer was. After that the marketplace shows what the customer says. */
export function ClientReviewScreen() {
  const { orderUID, userID } = useRouteParams<'ClientReview'>();
  const { goBack, replace } = useAppNavigation();
  const dispatch = useAppDispatch();
  const send = useRequest({ isOpen: useIsOpen() });
  const { isFetching } = useAppSelector(getClientReviewSubmitStatus);
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState('');
  const pass = useLeaveGuard(comment !== '');

  const rate = async () => {
    if (!orderUID) return;
    const review = submit(orderUID, Number(userID), rating, comment);
    if (!didSucceed(await send(sendReview(review, orderUID)))) return;
    const order = dispatch(readOrder(orderUID));
    if (order && isCourierUnrated(order)) replace('CourierQvReview', { orderUID });
    else thankForRating(() => pass(goBack));
  };

  return (
    <FormScreenLayout
      btnSubmitTitle={t('common.next')}
      isFilled={rating > 0 && comment !== ''}
      isFetching={isFetching}
      onSubmit={() => void rate()}
      submitTestID="btn_client_review_send"
      renderContent={() => (
        <RatingQuestion
          picture={<CustomerPicture width={rem(11)} />}
          title={t('reviews.put_review')}
          rating={rating}
          onRate={setRating}
          comment={comment}
          onComment={setComment}
          hints={{ good: t('reviews.describe_5'), bad: t('reviews.describe') }}
        />
      )}
    />
  );
}
