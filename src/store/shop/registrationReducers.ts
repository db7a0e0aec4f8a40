import { createReducer, on, onAsked, onDone, onFailed } from '@/core/store/reducerToolkit';
import { registration, SESSIONS } from '@/store/sessionRequests';
import { moderationWish, seenCongratulation, shopRecord } from '@/store/shop/shopRequests';
import type { RegistrationGuide } from '@/store/shop/shopRecord';

export interface Moderation {
  /** The marketplace has yet to let the shop open. */
  onModeration: boolean;
  isModerationFetching: boolean;
  /** Moderation was asked for, or isn't needed. */
  wasModerationFetched: boolean;
}

/** Also a refused request counts as asked: the start-up screens would never stop asking. */
const asked = (state: Moderation): Moderation => ({
  ...state,
  isModerationFetching: false,
  wasModerationFetched: true,
});

export const moderation = createReducer<Moderation>(
  { onModeration: false, isModerationFetching: false, wasModerationFetched: false },
  on(SESSIONS, (state, { moderation: isDue, moderation_requested: isRequested }) => ({
    ...state,
    onModeration: Boolean(isDue),
    wasModerationFetched: !isDue || Boolean(isRequested),
  })),
  onAsked(registration, (state) => ({ ...state, wasModerationFetched: false })),
  onAsked(moderationWish, (state) => ({ ...state, isModerationFetching: true })),
  onDone(moderationWish, asked),
  onFailed(moderationWish, asked),
);

export interface NewShop {
  /** The congratulation on having passed moderation is due. */
  shouldShowModerCongrModal: boolean;
  reg: RegistrationGuide;
  /** -1 until the shop is known, 0 with steps to do, 1 while the marketplace looks at it. */
  moderationStatus: number;
}

export const newReg = createReducer<NewShop>(
  {
    shouldShowModerCongrModal: false,
    reg: {
      activeStep: 'mainData',
      zonesSettingsLink: '',
      zonesInstructionsLink: '',
      zonesMessagePattern: '',
    },
    moderationStatus: -1,
  },
  on(shopRecord, (state, { shouldShowModerCongrModal, reg, moderationStatus }) => ({
    shouldShowModerCongrModal: Boolean(shouldShowModerCongrModal),
    reg: reg ?? state.reg,
    moderationStatus: moderationStatus == null ? state.moderationStatus : Number(moderationStatus),
  })),
  onDone(seenCongratulation, (state) => ({ ...state, shouldShowModerCongrModal: false })),
);
