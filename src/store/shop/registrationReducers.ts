import {
  REGISTRATION_SUBMIT,
  SHOP_FETCH,
  SHOP_HIDE_MODER_CONGR_FETCH,
  SHOP_MODERATION_SEND_REQUEST,
} from '@/core/store/actionTypes';
import {
  createReducer,
  fulfilled,
  pending,
  rejected,
  updateMultipleFulfilled,
  updateStateWithApiData,
  type Handler,
} from '@/core/store/reducerToolkit';
import { SESSION_TYPES, type SessionResult } from '@/store/sessionTypes';
import type { RegistrationGuide, ShopRecord } from '@/store/shop/shopRecord';

export interface Moderation {
  /** The marketplace has yet to let the shop open. */
  onModeration: boolean;
  isModerationFetching: boolean;
  /** Moderation was asked for, or isn't needed. */
  wasModerationFetched: boolean;
}

/** Also a refused request counts as asked: the start-up screens would never stop asking. */
const asked: Handler<Moderation> = (state) => ({
  ...state,
  isModerationFetching: false,
  wasModerationFetched: true,
});

export const moderation = createReducer<Moderation>(
  { onModeration: false, isModerationFetching: false, wasModerationFetched: false },
  {
    ...updateMultipleFulfilled<Moderation>(
      SESSION_TYPES,
      (_state, result: SessionResult | null) =>
        result && {
          onModeration: Boolean(result.moderation),
          wasModerationFetched: !result.moderation || Boolean(result.moderation_requested),
        },
    ),
    [pending(REGISTRATION_SUBMIT)]: (state) => ({ ...state, wasModerationFetched: false }),
    [pending(SHOP_MODERATION_SEND_REQUEST)]: (state) => ({ ...state, isModerationFetching: true }),
    [fulfilled(SHOP_MODERATION_SEND_REQUEST)]: asked,
    [rejected(SHOP_MODERATION_SEND_REQUEST)]: asked,
  },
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
  {
    [fulfilled(SHOP_FETCH)]: updateStateWithApiData(
      (state, result: ShopRecord | null) =>
        result && {
          shouldShowModerCongrModal: Boolean(result.shouldShowModerCongrModal),
          reg: result.reg ?? state.reg,
          moderationStatus:
            result.moderationStatus == null ? state.moderationStatus : Number(result.moderationStatus),
        },
    ),
    [fulfilled(SHOP_HIDE_MODER_CONGR_FETCH)]: (state) => ({ ...state, shouldShowModerCongrModal: false }),
  },
);
