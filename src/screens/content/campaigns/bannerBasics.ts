import { translate } from '@/app/core/translate';
import { CampaignType } from '@/services/model/records/cmsStructures';
import type { CampaignContent, CampaignContents, CampaignManager } from './model/Campaign';
import { getCampaignColors, isClaimed, isDefaultCampaign } from './model/campaignLook';
import { openLinkToAppOrWebsite } from './openLinkToAppOrWebsite';

export type Managers = readonly CampaignManager[] | undefined;

/** The screen's handler for a press on a coupon: opens the page for claiming it, or shows its code. */
export type OnCouponPress = (campaign: { manager: CampaignManager; content: CampaignContent }) => void;

interface BannerPress {
  isActive: boolean;
  shopAppUrl?: string;
  shopWebsiteUrl?: string;
  isCouponCampaign: boolean;
}

export function onBannerPress({ isCouponCampaign, shopAppUrl, shopWebsiteUrl }: BannerPress, onPress: () => void) {
  if (isCouponCampaign) onPress();
  else void openLinkToAppOrWebsite(shopAppUrl, shopWebsiteUrl);
}

/** What the banners of all sections have. The default campaign can't be claimed, and leads to the shop. */
export function bannerBasics(
  manager: CampaignManager,
  content: CampaignContent,
  onPress: OnCouponPress,
  { shopAppUrl, shopWebsiteUrl }: Pick<BannerPress, 'shopAppUrl' | 'shopWebsiteUrl'> = manager,
) {
  const isDefault = isDefaultCampaign(manager);
  const isCouponCampaign = content.type === CampaignType.COUPON;
  const press = {
    isActive: manager.isActive,
    shopAppUrl,
    shopWebsiteUrl,
    isCouponCampaign: isCouponCampaign && !isDefault,
  };
  return {
    isDefaultCampaign: isDefault,
    isCouponCampaign,
    shopAppUrl,
    shopWebsiteUrl,
    campaignManagerId: manager.id,
    campaignId: content.id,
    buttonOnPress: () => onBannerPress(press, () => onPress({ manager, content })),
  };
}

export const colorsOf = (manager: CampaignManager, content: CampaignContent) =>
  getCampaignColors(content, manager.isActive, isDefaultCampaign(manager));

export const buttonTextOf = (manager: CampaignManager, content: CampaignContent, unclaimed: string | undefined) =>
  isClaimed(manager, content) ? translate('WC.CAMPAIGNS_AND_BANNERS.SHOW_MY_CODE_BUTTON_TEXT') : unclaimed;

/** An entry for each content; undefined if it has no manager or no banner in this section. */
export function bannersOf<Banner>(
  managers: Managers,
  contents: CampaignContents | undefined,
  build: (manager: CampaignManager, content: CampaignContent) => Banner | undefined,
) {
  if (!managers?.length || !contents) return [];
  return contents.map((content) => {
    const manager = content && managers.find(({ campaignReference }) => campaignReference === content.id);
    return content && manager && build(manager, content);
  });
}
