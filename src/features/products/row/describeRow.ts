import { dayjs } from '@/core/time/dayjs';
import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { MODERATION_STATUS, PRODUCT_TYPE, VIDEO_MODERATION_STATUS } from '@/store/products/productConstants';
import { isSoldOut } from '@/store/products/isSoldOut';
import type { ShownProduct } from '@/store/products/types';
import { formatPrice } from '@/ui/texts/formatPrice';
import { colors } from '@/ui/theme/theme';

const { IN_PROCESS, APPROVED, REFUSED, SHOP_BAN } = MODERATION_STATUS;

/** A text, and how it is drawn. */
interface Status {
  text: string;
  color: string;
  isBold?: boolean;
  /** A second text, in the colour of faults. */
  more?: string;
  /** The second text leads on to the product. */
  isWay?: boolean;
}

interface Figure {
  value: number | string;
  caption: string;
}

/** What the row of a product says and offers. */
export interface RowView {
  name: string;
  photo?: string;
  /** Signs on the photo: the stock is kept by another program; the video isn't shown yet, or never will be. */
  signs: ('synchronized' | 'videoWaits' | 'videoRefused' | 'videoUnknown')[];
  price: string;
  /** Before the discount. */
  oldPrice?: string;
  /** Whether customers see the product. Nobody can switch what is sold out; a draft has no switch. */
  visibility?: { isOn: boolean; isLocked: boolean };
  /** How many there are; nothing while that doesn't matter. */
  stock?: { text: string; color: string; isSoldOut: boolean };
  /** Why customers don't see the product, or what it still needs. */
  status?: Status;
  /** That the shop has looked at its stock, and when. */
  confirmation?: string;
  canBeStarred: boolean;
  /** Of the last month, or why there are none. */
  figures?: Figure[] | string;
  /** What would sell it better, in place of the last figure. */
  advice: string[];
}

const isAddition = ({ product_type: type }: ShownProduct) => type === PRODUCT_TYPE.ADDITIONAL;
/** Additions have no figures, nor has what the marketplace has yet to count. An item's changes stand above its own row. */
export const hasFigures = (product: ShownProduct) =>
  !isAddition(product) && !product.isReal && Boolean(product.statistics);
const isShown = ({ catalog_availability: availability }: ShownProduct) => availability?.available === true;

const isUnapproved = (status: unknown) => status === IN_PROCESS || status === REFUSED;

const VIDEO_SIGNS: Record<number, RowView['signs'][number] | undefined> = {
  [VIDEO_MODERATION_STATUS.IN_PROGRESS]: 'videoWaits',
  [VIDEO_MODERATION_STATUS.REJECT]: 'videoRefused',
};

function listSigns({ video, is_vorly_synchronized: isSynchronized }: ShownProduct): RowView['signs'] {
  const signs: RowView['signs'] = isSynchronized ? ['synchronized'] : [];
  if (!video || video.moderation_status === VIDEO_MODERATION_STATUS.SUCCESS) return signs;
  return [...signs, VIDEO_SIGNS[video.moderation_status ?? NaN] ?? 'videoUnknown'];
}

function describePrices(product: ShownProduct, currency: string): Pick<RowView, 'price' | 'oldPrice'> {
  const { isTemporary, cost, final_cost: finalCost } = product;
  const format = (sum?: string) => (sum && formatPrice(sum, currency)) || '';
  if (isTemporary) return { price: format(cost) };
  const isReduced = Number(cost) !== Number(finalCost);
  return { price: format(finalCost || '0'), oldPrice: (isReduced && format(cost)) || undefined };
}

const LOW_STOCK = 3;

function describeStock(product: ShownProduct): RowView['stock'] {
  const count = String(product.availability_count ?? '');
  if (!count || isUnapproved(product.moderation_status) || product.isTemporary) return undefined;
  const color = !isShown(product)
    ? colors.quietText
    : Number(count) > LOW_STOCK
      ? colors.greenText
      : colors.error;
  return { text: `${count} ${t('products.count')}`, color, isSoldOut: isSoldOut(product) };
}

const quiet = (text: string): Status => ({ text, color: colors.quietText });

const shortDate = (seconds: number | undefined, pattern: string) =>
  seconds ? dayjs.unix(seconds).format(pattern) : '';

/** What a draft lacks, and the way on: a new item isn't there yet, a changed one is on sale as it was. */
const UNFINISHED = ['product_in_list.temporary_empty_required', 'product_in_list.finish_creating'] as const;
const UNSAVED = ['product.req_fields_empty', 'settings_united.want_save'] as const;

function describeStatus(product: ShownProduct, isShopClosed: boolean): Status | undefined {
  const { moderation_status: moderation } = product;
  if (product.isTemporary) {
    const [text, more] = product.isReal ? UNSAVED : UNFINISHED;
    return { ...quiet(t(text)), more: t(more), isWay: true };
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

function describeConfirmation(product: ShownProduct): string | undefined {
  const { need_confirmation: isDue, confirmation_ts: seconds } = product;
  if (isDue || !seconds || !isShown(product)) return undefined;
  return t('product_in_list.availability_confirmed', {
    date: shortDate(seconds, 'L'),
    time: shortDate(seconds, 'LT'),
  });
}

/** Why there are no figures. */
function findMissing(product: ShownProduct, isShopClosed: boolean): TextKey | undefined {
  const { moderation_status: moderation } = product;
  if (isUnapproved(moderation)) return 'product_in_list.statistics_in_process';
  if (isShown(product) && moderation !== SHOP_BAN) return undefined;
  return isShopClosed || moderation === SHOP_BAN
    ? 'product_in_list.statistics_not_in_catalog'
    : 'product_in_list.statistics_in_available';
}

function describeFigures(product: ShownProduct, isShopClosed: boolean): Pick<RowView, 'figures' | 'advice'> {
  const { statistics } = product;
  if (!hasFigures(product) || !statistics) return { advice: [] };
  const missing = findMissing(product, isShopClosed);
  if (missing) return { figures: t(missing), advice: [] };
  const { recommendations: advice = [] } = statistics;
  const figures = [
    { value: statistics.views_in_catalog ?? 0, caption: t('product_in_list.catalog_views') },
    { value: statistics.views_of_product ?? 0, caption: t('product_in_list.product_views') },
    { value: statistics.orders ?? 0, caption: t('product_in_list.product_purchases') },
  ];
  if (advice.length > 0) return { figures, advice };
  const conversion = {
    value: `${statistics.conversion ?? 0}%`,
    caption: t('product_in_list.product_conversion'),
  };
  return { figures: [...figures, conversion], advice };
}

export function describeRow(product: ShownProduct, currency: string, isShopClosed: boolean): RowView {
  const { isTemporary, moderation_status: moderation } = product;
  const status = describeStatus(product, isShopClosed);
  const isOn = isShown(product);
  return {
    name: product.name || t('product.empty_name'),
    photo: product.images?.[0]?.path,
    signs: listSigns(product),
    ...describePrices(product, currency),
    visibility: isTemporary ? undefined : { isOn, isLocked: isSoldOut(product) },
    stock: describeStock(product),
    status,
    confirmation: status ? undefined : describeConfirmation(product),
    canBeStarred: !isTemporary && isOn && !isAddition(product) && moderation === APPROVED,
    ...describeFigures(product, isShopClosed),
  };
}
