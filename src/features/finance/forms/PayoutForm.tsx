import type { ReactNode } from 'react';

import { didSucceed, getFirstError } from '@/core/request/envelope';
import type { SubmitStatus } from '@/core/store/reducerToolkit';
import type { Outcome } from '@/core/store/types';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import type { FinanceResult } from '@/store/financeNew/types';
import type { AppThunk } from '@/store/types';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useHeaderSubmit } from '@/ui/screens/useHeaderSubmit';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { RoadFrame } from '../RoadFrame';
import { usePayoutRequest } from '../usePayoutRequest';
import { usePayoutRoad } from '../usePayoutRoad';

interface Props {
  /** What is saved already. */
  saved?: { title: string; value: string };
  title: string;
  /** What was typed can be sent. */
  isFilled: boolean;
  isEmpty: boolean;
  status: SubmitStatus;
  request: AppThunk<Promise<Outcome<FinanceResult> | undefined>>;
  /** A new shop goes on without having typed anything. */
  onSkip?: () => void;
  children: ReactNode;
}

const always = () => true;

const tellMistake = (reason?: string) =>
  dialogs.alert(t('reg.card_error'), reason || t('reg.card_error_desc'), [{ text: t('common.ok') }]);

/** A card or an address that the shop is paid to: a step of the registration, or a screen of the settings. */
export function PayoutForm(props: Props) {
  const { saved, title, isFilled, isEmpty, status, request, onSkip, children } = props;
  const { isRegistration, finish } = usePayoutRoad();
  const send = usePayoutRequest({ isExplained: always });

  const submit = async () => {
    if (isFilled) {
      const answer = await send(request);
      if (didSucceed(answer)) finish();
      else if (answer) tellMistake(getFirstError({ payload: answer.value })?.msg);
    } else if (isEmpty) {
      onSkip?.();
      finish();
    } else {
      tellMistake();
    }
  };
  useHeaderSubmit({
    ...status,
    isSuccessful: false,
    isFilled,
    isDirty: !isEmpty,
    onSubmit: () => void submit(),
  });

  return (
    <RoadFrame>
      <FormScreenLayout
        isFilled={isRegistration || isFilled}
        isFetching={status.isFetching}
        btnSubmitTitle={t(isRegistration ? 'common.next' : 'common.save')}
        onSubmit={() => void submit()}
        submitTestID="btn_payout_save"
        renderTitle={(style) => (
          <>
            {saved && (
              <Text style={{ marginBottom: spaces.l }}>
                <Text kind="d2" color={colors.quietText}>
                  {saved.title}
                </Text>
                {'\n'}
                <Text bold>{saved.value}</Text>
              </Text>
            )}
            <Text style={style}>{title}</Text>
          </>
        )}
        renderContent={() => children}
      />
    </RoadFrame>
  );
}
