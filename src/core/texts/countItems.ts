import { declOfNum } from '@/core/texts/declOfNum';
import { t } from '@/core/texts/i18n';

/** "3 items" */
export const countItems = (count: number) =>
  `${count} ${declOfNum(count, [t('common.items_1'), t('common.items_2'), t('common.items_3')])}`;
