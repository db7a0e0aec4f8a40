import { t } from '@/core/texts/i18n';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';

/** What is missing, by the sheet that says so. */
export const PHOTO_BLOCKERS = {
  BLOCKER_PHOTO_TIME: 'orderBlocker.not_time',
  BLOCKER_PHOTO_ADDRESS: 'orderBlocker.not_address',
  BLOCKER_PHOTO_TIME_ADDRESS: 'orderBlocker.not_time_and_address',
} as const;

export type PhotoBlocker = keyof typeof PHOTO_BLOCKERS;

interface Props {
  uid: PhotoBlocker;
  /** The order may leave all the same. */
  onSubmit: () => void;
}

/** Stops an order that nobody could deliver yet. */
export const PhotoBlockerPullUp = ({ uid, onSubmit }: Props) => (
  <PullUp.Component
    isFilled
    uid={uid}
    submitTitle={t('orderBlocker.skip')}
    submitTestID="btn_blocker_skip"
    onSubmit={(hide) => {
      onSubmit();
      void hide();
    }}
  >
    <PullUp.Page title={t(PHOTO_BLOCKERS[uid])}>
      <Text>{t('orderBlocker.bonus_text')}</Text>
    </PullUp.Page>
  </PullUp.Component>
);
