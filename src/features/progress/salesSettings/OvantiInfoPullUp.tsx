import { t } from '@/core/texts/i18n';
import { Text } from '@/ui/texts/Text';
import { PullUp } from '@/ui/windows/PullUp';

/** What the marketing programme is. */
export const OvantiInfoPullUp = () => (
  <PullUp.Component
    fillAll
    isFilled
    uid={PullUp.UID.PROGRESS_SALES_SETTINGS}
    submitTitle={t('common.got_it')}
    submitTestID="btn_ovanti_got_it"
    onSubmit={(hide) => void hide()}
  >
    <PullUp.Page title={t('progress.salesSettings.ovanti_modal_title')}>
      <Text>{t('progress.salesSettings.ovanti_modal_desc')}</Text>
    </PullUp.Page>
  </PullUp.Component>
);
