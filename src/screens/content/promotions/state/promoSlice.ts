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
  /** The pages of the promotion are open, and its popup keeps away. */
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
    /** Only the first sign-in's promotion comes up by itself: whoever asks for another opens its pages. */
    promoSpaceFound(state, { payload: { content, event } }: PayloadAction<Pick<PromoState, 'content' | 'event'>>) {
      const showPromo = event === TriggerEventPromo.FIRST_LOGIN && !state.fromDeepLink;
      return { ...state, type: PromoType.SPACE, content, event, showPromo };
    },
    /** Nothing of a former promotion may pass for the one that was asked for. */
    promoSpaceMissed: (_, { payload: fromDeepLink }: PayloadAction<boolean>): PromoState => ({
      ...initialState,
      promoFlowEnded: true,
      deepLinkError: fromDeepLink ? DeepLinkError.FIRST_LOGIN : undefined,
    }),
    promoRewardGiven(state, { payload: { content, rewardType, codeType, code } }: PayloadAction<Reward>) {
      // The code is spent: its reward shows even when the promotion has been closed meanwhile.
      return { ...state, type: PromoType.REWARD, content, rewardType, codeType, rewardCode: code, showPromo: true };
    },
  },
  selectors: {
    getPromoInfo: (state) => state,
    getPromoFlowEnded: (state) => state.promoFlowEnded,
    getPromoContent: (state) => state.content,
  },
});
