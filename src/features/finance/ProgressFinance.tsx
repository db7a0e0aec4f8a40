import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { lookAgain } from '@/store/changes/lookAgain';
import { getOpenChange } from '@/store/changes/selectors';
import { fetchAdditional, fetchAll } from '@/store/financeNew/financeActions';
import { payout } from '@/store/financeNew/payout';
import {
  getFinanceDetails,
  getFinanceHistory,
  getFinanceRestrictionData,
  hasFinanceData,
  isFinanceHistoryFetching,
  isFinanceHistoryMissing,
} from '@/store/financeNew/selectors';
import { useAppSelector } from '@/store/hooks';
import { isBrasilCountry } from '@/store/shop/countrySelectors';
import { useLoading } from '@/store/useLoading';
import { useRequest } from '@/store/useRequest';
import { Button } from '@/ui/buttons/Button';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { UnsureChange } from '@/ui/states/UnsureChange';
import { spaces } from '@/ui/theme/theme';
import { useModals } from '@/ui/windows/ModalKit';

import { PaymentDetailsPicture } from './PaymentDetailsPicture';
import { BrazilianSummary } from './summary/BrazilianSummary';
import { EXPLANATIONS, ExplanationModals } from './summary/ExplanationModals';
import { FinanceForm } from './summary/FinanceForm';
import { FinanceHistoryDay } from './summary/FinanceHistoryDay';
import { FinanceSheets } from './summary/FinanceSheets';

/**
 * The shop's money with the marketplace, and its history day by day. It stands in a screen that scrolls, and loads
 * whenever it is mounted.
 */
export function ProgressFinance() {
  const { push, navigate } = useAppNavigation();
  const { isLoading, answer, retry, ...loading } = useLoading(fetchAll(true));
  // Whoever looks for a payout reads the same.
  const isMissing = useAppSelector(isFinanceHistoryMissing);
  const hasFailed = loading.hasFailed && isMissing;
  const hasDetails = useAppSelector(hasFinanceData);
  const { balance } = useAppSelector(getFinanceDetails);
  const { items } = useAppSelector(getFinanceHistory);

  const hasContent = items.length > 0 || Number(balance) !== 0;
  // Only an answer of the marketplace tells that the shop has no way to be paid.
  if (answer && !hasDetails) {
    return (
      <Empty
        title={t('finance.empty_req_title')}
        button={t('finance.empty_req_goto')}
        onPress={() => push('SettingsFinanceType', { mode: 'before-finance' })}
      />
    );
  }
  if (hasContent)
    return (
      <Content
        isLoading={isLoading}
        failure={hasFailed && <FailedLoad onRetry={retry} layout={styles.failure} />}
      />
    );
  if (isLoading) return <DotsLoader layout={styles.loader} />;
  if (hasFailed) return <FailedLoad onRetry={retry} layout={styles.alone} />;
  return (
    <Empty
      title={t('finance.empty_history_title')}
      text={t('finance.empty_history_desc')}
      button={t('finance.empty_history_goto')}
      onPress={() => navigate('ProductsList')}
    />
  );
}

interface ContentProps {
  isLoading: boolean;
  /** What is known stays below it. */
  failure: ReactNode;
}

function Content({ isLoading, failure }: ContentProps) {
  const send = useRequest();
  const isBrazil = useAppSelector(isBrasilCountry);
  const { isActive: isRestricted } = useAppSelector(getFinanceRestrictionData);
  const { items, isFull } = useAppSelector(getFinanceHistory);
  const isFetching = useAppSelector(isFinanceHistoryFetching);
  // The next payout has to wait for it.
  const isPayoutUnsure = useAppSelector((state) => !!getOpenChange(state, payout)?.isUnread);
  const { isModalVisible, showModal, hideModal } = useModals(EXPLANATIONS);

  // Other screens have asked for the newest day only.
  const isComing = isLoading && items.length <= 1;
  return (
    <View style={styles.content}>
      {isPayoutUnsure ? <UnsureChange onRetry={lookAgain} layout={styles.failure} /> : failure}
      {isBrazil ? <BrazilianSummary /> : <FinanceForm onExplain={showModal} />}
      {isComing ? (
        <DotsLoader layout={styles.loader} />
      ) : (
        items.map((day) => (
          <FinanceHistoryDay key={day.date} day={day} isRestricted={isRestricted} onExplain={showModal} />
        ))
      )}
      {!isComing && !isFull && items.length > 0 && (
        <Button
          kind="outlined"
          title={t('finance.show_more')}
          loading={isFetching}
          onPress={() => void send(fetchAdditional(items.length))}
          layout={styles.more}
          testID="btn_finance_more"
        />
      )}
      <ExplanationModals isVisible={isModalVisible} hide={hideModal} />
      <FinanceSheets />
    </View>
  );
}

interface EmptyProps {
  title: string;
  text?: string;
  button: string;
  onPress: () => void;
}

const Empty = ({ title, text, button, onPress }: EmptyProps) => (
  <EmptyState
    picture={<PaymentDetailsPicture />}
    title={title}
    text={text}
    button={{ title: button, onPress, testID: 'btn_finance_empty' }}
    layout={styles.empty}
  />
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: spaces.l, paddingBottom: spaces.xl },
  loader: { alignSelf: 'center', marginTop: spaces.xxl },
  failure: { marginHorizontal: 0, marginTop: spaces.l, marginBottom: 0 },
  alone: { marginTop: spaces.l },
  empty: { marginTop: spaces.xl },
  more: { marginTop: spaces.xl },
});
