import { FlatList, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Button } from '@/ui/buttons/Button';
import { RefreshControl } from '@/ui/gestures/RefreshControl';
import { Screen } from '@/ui/screens/Screen';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { FailedScreen } from '@/ui/states/FailedScreen';
import { rem, spaces } from '@/ui/theme/theme';

import { RatingHeader } from './RatingHeader';
import { RatingReviewCard } from './RatingReviewCard';
import { useReviews } from './useReviews';

/** What customers say of the shop: one mark, how it comes about, and each review with its order. */
export function ProgressRatingScreen() {
  const { mark, choose, reviews, hasMore, readMore, isReading, retry, overview } = useReviews();
  const isFirst = mark === 0 && !reviews.length;
  if (isFirst && overview.hasFailed) return <FailedScreen onRetry={() => void overview.retry()} />;
  const isComing = !reviews.length && (isReading || overview.isLoading);
  return (
    <Screen edges={['bottom']}>
      <FlatList
        data={reviews}
        keyExtractor={({ orderId }) => String(orderId)}
        renderItem={({ item, index }) => <RatingReviewCard review={item} place={index} />}
        refreshControl={
          <RefreshControl
            refreshing={overview.isLoading && !isFirst}
            onRefresh={() => void overview.retry()}
          />
        }
        ListHeaderComponent={
          <>
            {!isFirst && overview.hasFailed && <FailedLoad onRetry={() => void overview.retry()} />}
            {!(isFirst && isComing) && <RatingHeader mark={mark} onChoose={choose} />}
          </>
        }
        ListEmptyComponent={
          isComing ? (
            <DotsLoader layout={styles.loader} />
          ) : retry ? null : mark ? (
            <EmptyState text={t('progress.rating.filter_empty_list', { rating: mark })} />
          ) : (
            <EmptyState
              title={t('progress.rating.rating_empty_title')}
              text={t('progress.rating.rating_empty_desc')}
            />
          )
        }
        ListFooterComponent={
          <View style={styles.footer}>
            {retry && <FailedLoad onRetry={retry} layout={styles.failed} />}
            {hasMore && reviews.length > 0 && (
              <Button
                kind="outlined"
                title={t('progress.rating.more_reviews')}
                loading={isReading}
                onPress={() => void readMore()}
                testID="btn_reviews_more"
              />
            )}
          </View>
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  loader: { alignSelf: 'center', marginTop: rem(3) },
  footer: { gap: spaces.l, padding: spaces.l },
  failed: { marginHorizontal: 0, marginBottom: 0 },
});
