import { tellFailure } from '@/core/request/tellFailure';
import { t } from '@/core/texts/i18n';

/** Says that a picked file holds no picture that can be opened. */
export const tellUnreadable = (): undefined => {
  tellFailure(t('photo.unreadable'));
};
