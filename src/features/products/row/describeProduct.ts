import { dayjs } from '@/core/time/dayjs';
import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { MODERATION_STATUS, PRODUCT_TYPE } from '@/store/products/productConstants';
import type { ShownProduct } from '@/store/products/types';
import { colors } from '@/ui/theme/theme';

const { IN_PROCESS, APPROVED, REFUSED, SHOP_BAN } = MODERATION_STATUS;

const isAddition = ({ product_type: type }: ShownProduct) => type === PRODUCT_TYPE.ADDITIONAL;
/** How it did over the last month. Additions have no figures, nor has what the marketplace has yet to count. */
export const hasFigures = (product: ShownProduct) => !isAddition(product) && Boolean(product.statistics);
/** Customers can see it. */
export const isShown = ({ catalog_availability: availability }: ShownProduct) =>
  availability?.available === true;

/** The count comes as a text or as a number. Without one the product is made to order. */
const countOf = ({ availability_count: count }: ShownProduct) => String(count ?? '');
export const isSoldOut = (product: ShownProduct) => countOf(product) === '0';

const isUnapproved = (status: unknown) => status === IN_PROCESS || status === REFUSED;

const LOW_STOCK = 3;

/**
 * What stands on the photo: how many there are. Nothing while the marketplace looks at the product, or doesn't know it
 * yet.
 */
export function describeStock(product: ShownProduct): { count: string; color: string } | undefined {
  const count = countOf(product);
  if (!count || isUnapproved(product.moderation_status) || product.isTemporary) return undefined;
  if (!isShown(product)) return { count, color: colors.quietText };
  return { count, color: Number(count) > LOW_STOCK ? colors.greenText : colors.error };
}

export const canBeStarred = (product: ShownProduct) =>
  !product.isTemporary && isShown(product) && !isAddition(product) && product.moderation_status === APPROVED;

export interface ProductStatus {
  text: string;
  color: string;
  isBold?: boolean;
  /** A second text, in the colour of faults. */
  more?: string;
}

const quiet = (text: string): ProductStatus => ({ text, color: colors.quietText });

const shortDate = (seconds: number | undefined, pattern: string) =>
  seconds ? dayjs.unix(seconds).format(pattern) : '';

/** Why customers don't see the product, or what it still needs; nothing when all is well. */
export function describeStatus(product: ShownProduct, isShopClosed: boolean): ProductStatus | undefined {
  const { moderation_status: moderation } = product;
  if (product.isTemporary) {
    return {
      ...quiet(t('product_in_list.temporary_empty_required')),
      more: t('product_in_list.finish_creating'),
    };
  }
  if (moderation === IN_PROCESS) {
    return { text: t('product_in_list.moderating'), color: colors.brownText, isBold: true };
  }
  if (moderation === REFUSED) {
    const more = product.not_approved_reason?.reason;
    return { text: t('product_in_list.moderating_rejected'), color: colors.error, isBold: true, more };
  }
  if (moderation === SHOP_BAN) {
    return quiet(t(isShopClosed ? 'product_in_list.hidden_shop_closed' : 'product_in_list.hidden_shop_ban'));
  }
  if (isSoldOut(product)) return { text: t('product_in_list.not_in_stock'), color: colors.error };
  if (isShown(product)) return undefined;
  const time = shortDate(product.catalog_availability?.updated_at, 'DD.MM.YYYY HH:mm');
  return quiet(t('product_in_list.hidden_by_user', { time }).trim());
}

/** That the shop has looked at its stock, and when. */
export function describeConfirmation(product: ShownProduct): string | undefined {
  const { need_confirmation: isDue, confirmation_ts: seconds } = product;
  if (isDue || !seconds || !isShown(product)) return undefined;
  return t('product_in_list.availability_confirmed', {
    date: shortDate(seconds, 'L'),
    time: shortDate(seconds, 'LT'),
  });
}

/** In place of the figures of the last month, while there are none. */
export function findMissingFigures(product: ShownProduct, isShopClosed: boolean): TextKey | undefined {
  const { moderation_status: moderation } = product;
  if (isUnapproved(moderation)) return 'product_in_list.statistics_in_process';
  if (isShown(product) && moderation !== SHOP_BAN) return undefined;
  return isShopClosed || moderation === SHOP_BAN
    ? 'product_in_list.statistics_not_in_catalog'
    : 'product_in_list.statistics_in_available';
}
