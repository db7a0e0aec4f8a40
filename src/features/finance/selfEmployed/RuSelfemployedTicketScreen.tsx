import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import {
  ruSelfEmployed_checkStatus,
  ruSelfEmployed_fetchApprovePage,
  ruSelfEmployed_resetStatus,
} from '@/store/financeNew/ruSelfemployedActions';
import { getRuSEData, getRuSETicketPageData } from '@/store/financeNew/selectors';
import { RU_FNS_STATUS } from '@/store/financeNew/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { Photo } from '@/ui/photos/Photo';
import { Screen } from '@/ui/screens/Screen';
import { BottomBar } from '@/ui/sections/BottomBar';
import { Note } from '@/ui/sections/Note';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Text } from '@/ui/texts/Text';
import { radii, rem, spaces } from '@/ui/theme/theme';
import { useChange } from '@/ui/time/useChange';

import { usePayoutParams } from '../usePayoutParams';

const { NOT_REQUESTED, IN_PROGRESS, COMPLETED } = RU_FNS_STATUS;

/** How the shop approves the binding in the tax service's own app, and whether it has. */
export function RuSelfemployedTicketScreen() {
  const params = usePayoutParams();
  const { replace } = useAppNavigation();
  const dispatch = useAppDispatch();
  const { status, error } = useAppSelector((state) => getRuSEData(state).fns);
  const { title, info } = useAppSelector(getRuSETicketPageData);
  const page = useLoading(ruSelfEmployed_fetchApprovePage());
  const check = useLoading(ruSelfEmployed_checkStatus());

  // A status from before the new request tells nothing: only what this screen has asked for leads on.
  const isCompleted = check.answer?.request_status === COMPLETED;
  useEffect(() => {
    if (isCompleted)
      replace(params.mode === 'register' ? 'RegistrationFinanceAccount' : 'SettingsFinanceAccount', params);
  }, [isCompleted, params, replace]);

  // A request may be under way as long as nobody has said otherwise: a second one would only confuse.
  const isWaiting = status === IN_PROGRESS || check.hasFailed;
  const openForm = () => replace('RuSelfemployedForm', params);
  useChange(status, () => {
    if (status === NOT_REQUESTED) openForm();
  });
  const startAnew = () => {
    if (status === NOT_REQUESTED) openForm();
    else dispatch(ruSelfEmployed_resetStatus());
  };
  return (
    <Screen edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        {page.isLoading && !title && <DotsLoader layout={styles.loader} />}
        {page.hasFailed && !title && <FailedLoad onRetry={page.retry} layout={styles.failure} />}
        {!!title && (
          <Text kind="h1" role="heading">
            {title}
          </Text>
        )}
        {info.map(({ txt, img }, index) => (
          <View key={index} style={styles.step}>
            <Text>{txt}</Text>
            {!!img && <Photo uri={img} sign="mark" style={styles.picture} />}
          </View>
        ))}
      </ScrollView>
      <BottomBar style={styles.foot}>
        {check.hasFailed && <FailedLoad onRetry={check.retry} layout={styles.failure} />}
        {error && <Note kind="warning" title={error.title} text={error.msg} />}
        <Button
          title={t(
            isWaiting
              ? 'profile.requisites.approve_fns.check_btn'
              : 'profile.requisites.approve_fns.create_btn',
          )}
          loading={check.isLoading}
          onPress={isWaiting ? () => void check.retry() : startAnew}
          testID="btn_tax_status"
        />
      </BottomBar>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: spaces.l, padding: spaces.l, paddingTop: spaces.s },
  loader: { alignSelf: 'center', marginTop: spaces.xxl },
  failure: { marginHorizontal: 0, marginBottom: 0 },
  step: { gap: spaces.s },
  picture: { height: rem(10), borderRadius: radii.field },
  foot: { flexDirection: 'column' },
});
