import type { Shop, Step } from './Shop';

/** In the order in which they are to be done. */
const STEPS: Step[] = ['mainData', 'finance', 'products', 'scheduleWeek', 'deliveryZones'];

const TO_DO = 0;
const LOOKED_AT = 1;
const OPEN = 2;

const LOOKING_TAKES = 3 * 60 * 1000;

export const nextStepOf = (shop: Shop) => STEPS.find((step) => !shop.doneSteps.includes(step)) ?? '';

export function requestModeration(shop: Shop) {
  if (shop.moderationStatus !== TO_DO) return;
  Object.assign(shop, { moderation_requested: true, moderationStatus: LOOKED_AT });
  shop.moderatedFrom = Date.now();
}

/** After the last step the marketplace looks at the shop. */
export function completeStep(shop: Shop, step: Step) {
  if (!shop.doneSteps.includes(step)) shop.doneSteps.push(step);
  if (!nextStepOf(shop)) requestModeration(shop);
}

/** Opens a shop that has been looked at for long enough. */
export function moderate(shop: Shop) {
  if (shop.moderationStatus !== LOOKED_AT || Date.now() - shop.moderatedFrom < LOOKING_TAKES) return;
  Object.assign(shop, { moderationStatus: OPEN, shouldShowModerCongrModal: true });
}
