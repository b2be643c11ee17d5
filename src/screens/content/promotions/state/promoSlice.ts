import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, settersOf } from '@/app/core/defineSlice';
import type { PromoContent } from '../model/PromoContent';
import { DeepLinkError, PromoType, TriggerEventPromo, type CodeType, type RewardType } from '../model/promoEnums';

export const PROMO_STATE_KEY = 'promo';

interface PromoState {
  type?: PromoType;
  event?: TriggerEventPromo;
  spaceSlug?: string;
  campaignSlug?: string;
  content?: PromoContent;
  showPromo: boolean;
  /** The promotion's pages are open, so its popup is hidden. */
  isInJourney: boolean;
  promoCode: string;
  invalidPromoCode: boolean;
  fromDeepLink: boolean;
  deepLinkError?: typeof DeepLinkError.FIRST_LOGIN;
  promoFlowEnded: boolean;
  rewardType?: RewardType;
  codeType?: CodeType;
  rewardCode?: string;
}

type Reward = Pick<PromoState, 'content' | 'rewardType' | 'codeType'> & { code?: string };

const initialState: PromoState = {
  showPromo: false,
  isInJourney: false,
  promoCode: '',
  invalidPromoCode: false,
  fromDeepLink: false,
  promoFlowEnded: false,
};

const to = settersOf<PromoState>();

export const promoSlice = defineSlice({
  name: PROMO_STATE_KEY,
  initialState,
  actionTypes: 'asWritten',
  reducers: {
    resetPromo: () => initialState,
    setShowPromo: to('showPromo'),
    setInJourney: to('isInJourney'),
    setFromDeepLink: to('fromDeepLink'),
    setSpaceSlugPromo: to('spaceSlug'),
    setCampaignSlugPromo: to('campaignSlug'),
    setInvalidPromoCode: to('invalidPromoCode'),
    setPromoFlowEnded: to('promoFlowEnded'),
    setPromoCode(state, { payload }: PayloadAction<string>) {
      state.promoCode = payload;
      state.invalidPromoCode = false;
    },
    /** Only the promotion for the first sign-in opens as a popup. Others have pages, opened by the person. */
    promoSpaceFound(state, { payload: { content, event } }: PayloadAction<Pick<PromoState, 'content' | 'event'>>) {
      const showPromo = event === TriggerEventPromo.FIRST_LOGIN && !state.fromDeepLink;
      return { ...state, type: PromoType.SPACE, content, event, showPromo };
    },
    /** Resets the state, so that a previous promotion isn't shown instead of the requested one. */
    promoSpaceMissed: (_, { payload: fromDeepLink }: PayloadAction<boolean>): PromoState => ({
      ...initialState,
      promoFlowEnded: true,
      deepLinkError: fromDeepLink ? DeepLinkError.FIRST_LOGIN : undefined,
    }),
    promoRewardGiven(state, { payload: { content, rewardType, codeType, code } }: PayloadAction<Reward>) {
      // The code is used, so the reward is shown even if the promotion was closed meanwhile.
      return { ...state, type: PromoType.REWARD, content, rewardType, codeType, rewardCode: code, showPromo: true };
    },
  },
  selectors: {
    getPromoInfo: (state) => state,
    getPromoContent: (state) => state.content,
  },
});
