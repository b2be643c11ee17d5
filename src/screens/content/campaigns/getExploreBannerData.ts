/*
 * Builds the banners of the explore section from managers and contents, and sorts them by their
 * explore priority. A press does what the shared basics decide, and is then reported to analytics.
 */
import { mixpanelContentInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { bannerBasics, bannersOf, colorsOf, type Managers, type OnCouponPress } from './bannerBasics';
import type { CampaignContents } from './model/Campaign';
import { CampaignSectionPriorityParam } from './model/campaignEnums';
import { getBannerImages } from './model/campaignLook';
import { sortCampaignByPriority } from './model/sortCampaignByPriority';

export function getExploreBannerData(onPress: OnCouponPress, managers: Managers, contents?: CampaignContents) {
  const banners = bannersOf(managers, contents, (manager, content) => {
    const { campaignExplorePriority, shopAppUrlExplore: shopAppUrl, shopWebsiteUrlExplore: shopWebsiteUrl } = manager;
    if (!campaignExplorePriority) return undefined;
    const { cardPromoTxt, cardPromoSubtitle, cardBtnTxt, cardDiscountImg } = content.explore_banner;
    const { product, background } = getBannerImages('explore_banner', content, manager);
    // The section's own links replace the manager's general ones as a pair. If one of them is
    // missing it stays undefined, with no fallback to the general link.
    const basics = bannerBasics(manager, content, onPress, { shopAppUrl, shopWebsiteUrl });
    return {
      ...basics,
      ...colorsOf(manager, content),
      cardPromoTxt,
      cardPromoSubtitle,
      cardBtnTxt,
      cardDiscountImg,
      cardProductImg: product,
      cardBackgroundImg: background,
      campaignExplorePriority,
      // Stands after the spread of `basics` to replace its handler, and calls that one first, so
      // the link or the screen doesn't wait for the report.
      buttonOnPress() {
        basics.buttonOnPress();
        mixpanelContentInteraction({
          ctaType: MixpanelCtaTypes.READ_ARTICLE,
          articleCategory: content.titleId,
          articleID: content.id,
          articleTitle: cardPromoTxt,
        });
      },
    };
  });
  return sortCampaignByPriority(banners, CampaignSectionPriorityParam.EXPLORE);
}
