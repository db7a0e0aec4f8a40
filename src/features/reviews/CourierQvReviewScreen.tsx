import { useState } from 'react';

import { useAppNavigation, useRouteParams } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import { courierRating } from '@/store/ordersNew/reviewChanges';
import { InitialBanner2 } from '@/ui/pictures/InitialBanner2';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useIsOpen } from '@/ui/screens/useIsOpen';
import { rem } from '@/ui/theme/theme';

import { CourierDetails, NO_DETAILS } from './CourierDetails';
import { RatingQuestion } from './RatingQuestion';
import { thankForRating } from './thankForRating';
import { useRating } from './useRating';

/** The shop rates the marketplace's courier: first as a whole, then by what mattered. */
export function CourierQvReviewScreen() {
  const { orderUID } = useRouteParams<'CourierQvReview'>();
  const { goBack } = useAppNavigation();
  const { isBusy, send } = useSending(courierRating, {
    about: orderUID?.id,
    isOpen: useIsOpen(),
    onEnd: (ending) => (ending.status === 'done' ? thankForRating(() => pass(goBack)) : tellEnding(ending)),
  });
  const [showDetails, setShowDetails] = useState(false);
  const [details, setDetails] = useState(NO_DETAILS);
  const { rating, comment, set, pass } = useRating(courierRating, orderUID, isBusy);

  const rate = () => void (orderUID && send({ orderUID, rating, comment, ...details }));

  const { blacklist: _never, whitelist: _always, ...ratings } = details;
  return (
    <FormScreenLayout
      // The second step begins at its top.
      key={String(showDetails)}
      btnSubmitTitle={t('common.next')}
      isFilled={showDetails ? Object.values(ratings).some(Boolean) : rating > 0}
      isFetching={isBusy}
      onSubmit={() => (showDetails ? rate() : setShowDetails(true))}
      submitTestID="btn_courier_review_next"
      renderContent={() =>
        showDetails ? (
          <CourierDetails value={details} onChange={setDetails} />
        ) : (
          <RatingQuestion
            picture={<InitialBanner2 width={rem(11)} />}
            title={t('reviews.qv_courier')}
            rating={rating}
            onRate={(stars) => set({ rating: stars })}
            comment={comment}
            onComment={(text) => set({ comment: text })}
            hints={{ good: t('reviews.qv_courier_describe_5'), bad: t('reviews.qv_courier_describe') }}
          />
        )
      }
    />
  );
}
