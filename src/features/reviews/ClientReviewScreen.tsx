import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { useAppDispatch } from '@/store/hooks';
import { isCourierUnrated } from '@/store/ordersNew/courierRating';
import type { OrderRecord, OrderUID } from '@/store/ordersNew/orderTypes';
import { customerRating } from '@/store/ordersNew/reviewChanges';
import { getOrder } from '@/store/ordersNew/selectors';
import type { AppThunk } from '@/store/types';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import { rem } from '@/ui/theme/theme';

import { CustomerPicture } from './CustomerPicture';
import { RatingQuestion } from './RatingQuestion';
import { thankForRating } from './thankForRating';
import { useRating } from './useRating';

const readOrder =
  (orderUID: OrderUID): AppThunk<OrderRecord | undefined> =>
  (_dispatch, getState) =>
    getOrder(getState(), orderUID);

/** The shop says how its customer was. After that the marketplace shows what the customer says. */
export function ClientReviewScreen() {
  const { orderUID, userID } = useRouteParams<'ClientReview'>();
  const { goBack, replace } = useAppNavigation();
  const dispatch = useAppDispatch();
  const { isBusy, send } = useSending(customerRating, {
    about: orderUID?.id,
    isOpen: useIsOpen(),
    onEnd(ending) {
      if (ending.status !== 'done') {
        tellEnding(ending);
        return;
      }
      const order = orderUID && dispatch(readOrder(orderUID));
      if (order && isCourierUnrated(order)) replace('CourierQvReview', { orderUID });
      else thankForRating(() => pass(goBack));
    },
  });
  const { rating, comment, set, pass } = useRating(customerRating, orderUID, isBusy);

  const rate = () => void (orderUID && send({ orderUID, userID: Number(userID), rating, comment }));

  return (
    <FormScreenLayout
      btnSubmitTitle={t('common.next')}
      isFilled={rating > 0 && comment !== ''}
      isFetching={isBusy}
      onSubmit={() => rate()}
      submitTestID="btn_client_review_send"
      renderContent={() => (
        <RatingQuestion
          picture={<CustomerPicture width={rem(11)} />}
          title={t('reviews.put_review')}
          rating={rating}
          onRate={(stars) => set({ rating: stars })}
          comment={comment}
          onComment={(text) => set({ comment: text })}
          hints={{ good: t('reviews.describe_5'), bad: t('reviews.describe') }}
        />
      )}
    />
  );
}
