/*
 * Reports and opens a partner's shop address. Both analytics events are sent before the address is
 * opened, and a missing or empty address ends the call with a log entry only.
 */
import { logger } from '@/app/core/logger';
import { openAddress } from '@/app/core/openAddress';
import { mixpanelContentInteraction, mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelArticleCategories, MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';

/** Opens the shop that the article with this id points to. */
export function openPartnerSite(partner: { partnerSite?: string } | undefined, articleId: string | number) {
  const partnerSite = partner?.partnerSite;
  if (!partnerSite) return logger.log('openPartnerSite(): Cannot open link, URL parameter is empty');
  mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.OPEN_LINK, cardId: articleId, urlAddress: partnerSite });
  // The visit also counts as a read article of the shop category, with the address in place of a
  // title.
  mixpanelContentInteraction({
    ctaType: MixpanelCtaTypes.READ_ARTICLE,
    articleCategory: MixpanelArticleCategories.ESHOP,
    articleID: String(articleId),
    articleTitle: partnerSite,
  });
  void openAddress(partnerSite);
}
