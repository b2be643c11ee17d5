export const ArticleContentType = { INFORMATIONAL: 'informational', BEHAVIORAL: 'behavioral' } as const;
export type ArticleContentType = (typeof ArticleContentType)[keyof typeof ArticleContentType];

/** What heads an article. */
export const InformationalMediaType = { GIF: 'GIF', video: 'video', picture: 'picture', carousel: 'carousel' } as const;
export type InformationalMediaType = keyof typeof InformationalMediaType;

/** Services of partners that articles about energy advertise. */
export const CoMarketingService = { eMobility: 'eMobility', smartSolar: 'smartSolar' } as const;
export type CoMarketingService = keyof typeof CoMarketingService;

/** Of an energy provider's offer, as the content management system spells it. */
export const PROMO_STATUS = {
  COMING_SOON: 'Coming Soon',
  NOT_AVAILABLE: 'Feature Not Available',
  TRESK_PROMO: 'Tresk Promotion',
  PELVA_PROMO: 'Pelva Promotion',
  MORDAN_PROMO: 'Mordan Promotion',
  PARTNER_PROMO: 'Partner Promotion',
} as const;
export type PROMO_STATUS = (typeof PROMO_STATUS)[keyof typeof PROMO_STATUS];
