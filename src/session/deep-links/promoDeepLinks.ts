import { createAction } from '@reduxjs/toolkit';
import { prepareDeeplink } from '@/app/frame/navigation/model/prepareDeeplink';

export interface PromoLinkDetails {
  campaignSlug: string;
  spaceSlug: string;
}

const detailsOf = (url: string) => {
  const { campaignSlug, spaceSlug } = prepareDeeplink(url).params;
  return [campaignSlug, spaceSlug].map((slug) => (typeof slug === 'string' && /^[\w-]+$/.test(slug) ? slug : ''));
};

/** A promotion link names its campaign and its place: "kuv://MyAppliances?campaignSlug=…&spaceSlug=…". */
export const isPromoDeepLink = (url: string) => detailsOf(url).every(Boolean);

export function getPromoInfoByUrl(url: string): PromoLinkDetails {
  const [campaignSlug = '', spaceSlug = ''] = detailsOf(url);
  return { campaignSlug, spaceSlug };
}

/** Dispatched when a link asks for a promotion and somebody is signed in. The promotions handle it. */
export const promoLinkOpened = createAction<PromoLinkDetails>('deepLinks/PROMO_LINK_OPENED');
