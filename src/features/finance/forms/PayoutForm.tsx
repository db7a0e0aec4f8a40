import type { ReactNode } from 'react';

import { tellFailure } from '@/core/request/tellFailure';
import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import type { Ending } from '@/store/changes/defineChange';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useHeaderSubmit } from '@/ui/screens/useHeaderSubmit';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import { RoadFrame } from '../RoadFrame';
import { usePayoutRoad } from '../usePayoutRoad';

interface Props<Sent> {
  /** What is saved already. */
  saved?: { title: string; value: string };
  title: string;
  /** What was typed can be sent. */
  isFilled: boolean;
  isEmpty: boolean;
  /** Its sending, and what goes out. */
  sending: { isBusy: boolean; send: (sent: Sent) => Promise<Ending | undefined> };
  sent: Sent;
  /** The user gives up what was typed. */
  onDrop?: () => void;
  /** A new shop goes on without having typed anything. */
  onSkip?: () => void;
  children: ReactNode;
}

const tellMistake = (reason?: string) =>
  dialogs.alert(t('reg.card_error'), reason || t('reg.card_error_desc'), [{ text: t('common.ok') }]);

/** A card or an address that the shop is paid to: a step of the registration, or a screen of the settings. */
export function PayoutForm<Sent>(props: Props<Sent>) {
  const { saved, title, isFilled, isEmpty, sending, sent, onDrop, onSkip, children } = props;
  const { isRegistration, finish } = usePayoutRoad();

  const submit = async () => {
    if (isFilled) {
      const ending = await sending.send(sent);
      if (ending?.status === 'done') finish();
      if (ending?.status === 'refused') tellMistake(ending.error.msg);
      if (ending?.status === 'notDone') tellFailure(ending.reason);
    } else if (isEmpty) {
      onSkip?.();
      finish();
    } else {
      tellMistake();
    }
  };
  useHeaderSubmit({
    isFetching: sending.isBusy,
    isSuccessful: false,
    isFilled,
    isDirty: !isEmpty,
    onSubmit: () => void submit(),
    onDrop,
  });

  return (
    <RoadFrame>
      <FormScreenLayout
        isFilled={isRegistration || isFilled || sending.isBusy}
        isFetching={sending.isBusy}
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
