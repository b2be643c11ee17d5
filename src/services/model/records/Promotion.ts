/** Where and to whom a promotion may be shown. */
export interface PromotionQuery {
  appVersion: string;
  promoSpaceSlug?: string;
  triggerEvent?: string;
  country?: string;
  lat?: number;
  lon?: number;
  applianceType?: string;
  brand?: string;
}

/** The ids of the promotion's content in the content management system. */
export interface PromoSpace {
  externalCmsStructureId: string;
  externalCmsContentId: string;
  slug: string;
}

/** A coupon that the person has claimed. */
export interface UserCampaign {
  idCampaignManager: number | string;
  code?: string;
}

export interface PromoReward extends PromoSpace {
  code: string;
  rewardType: 'DIGITAL' | 'PHYSICAL';
  codeType: 'GENERIC' | 'UNIQUE';
}
