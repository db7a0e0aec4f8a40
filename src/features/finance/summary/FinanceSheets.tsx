import { t } from '@/core/texts/i18n';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

const { FINANCE_PAYMENT_DAYS, FINANCE_MARKETPLACE_DEPOSIT_INFO } = PullUp.UID;

/** What the figures of the summary mean. */
export function FinanceSheets() {
  const { hideAll } = usePullUp();
  const renderBtns = () => (
    <Button title={t('common.got_it')} onPress={() => void hideAll()} layout={{ margin: spaces.l }} />
  );
  return (
    <>
      <PullUp.Component uid={FINANCE_PAYMENT_DAYS} renderBtns={renderBtns}>
        <PullUp.Page title={t('finance.restriction_modal_title')}>
          <Text bold>{t('finance.restriction_tuesday_title')}</Text>
          <Text>{t('finance.restriction_tuesday_desc')}</Text>
          <Text>{t('finance.restriction_tuesday_desc2')}</Text>
          <Text bold>{t('finance.restriction_first_day_title')}</Text>
          <Text>{t('finance.restriction_first_day_desc')}</Text>
        </PullUp.Page>
      </PullUp.Component>
      <PullUp.Component uid={FINANCE_MARKETPLACE_DEPOSIT_INFO} renderBtns={renderBtns}>
        <PullUp.Page title={t('finance.marketplace_modal_title')}>
          <Text>{t('finance.marketplace_modal_desc')}</Text>
        </PullUp.Page>
      </PullUp.Component>
    </>
  );
}
