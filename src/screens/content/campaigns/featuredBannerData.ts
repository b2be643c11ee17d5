/*
 * Builds the featured banners of the wine cellar and of the pet screens from one shared builder.
 * Each section names its priority, its block of the content and the two text fields in it. The
 * list functions pair contents with managers, let the section's builder fill in each banner, and
 * sort the result. A campaign without a priority for the section yields undefined.
 */
import { bannerBasics, bannersOf, buttonTextOf, colorsOf, type Managers, type OnCouponPress } from './bannerBasics';
import type { BannerField, CampaignContent, CampaignContents, CampaignManager } from './model/Campaign';
import { CampaignSectionPriorityParam, PetCampaignScreen } from './model/campaignEnums';
import { getBannerImages, type ClaimableBlock } from './model/campaignLook';
import { sortCampaignByPriority } from './model/sortCampaignByPriority';

/**
 * Picks the manager's keys that end in "Priority", so a builder can't be given another field by
 * mistake.
 */
type Priority = Extract<keyof CampaignManager, `${string}Priority`>;

const builder =
  (priority: Priority, block: ClaimableBlock, text: BannerField, buttonText: BannerField) =>
  (manager: CampaignManager, onPress: OnCouponPress, content: CampaignContent) => {
    // An empty or missing priority leaves the campaign out, while the text '0' is truthy and keeps
    // it in.
    if (!manager[priority]) return undefined;
    const { product, background } = getBannerImages(block, content, manager);
    return {
      ...bannerBasics(manager, content, onPress),
      ...colorsOf(manager, content),
      featuredBannerText: content[block][text],
      featuredButtonText: buttonTextOf(manager, content, content[block][buttonText]),
      featuredBannerProductImage: product,
      featuredBannerBackgroundImage: background,
      isPromo: true,
      campaignFeaturedPriority: manager[priority],
    };
  };

const getWineBannerData = builder(
  'campaignFeaturedPriority',
  'featured_banner',
  'featuredBannerText',
  'featuredButtonText',
);
export const getPetDashboardBannerData = builder(
  'campaignDashboardPriority',
  'dashboard_banner',
  'dashboardBannerText',
  'dashboardButtonText',
);
export const getPetTasksBannerData = builder(
  'campaignTasksPriority',
  'tasks_banner',
  'tasksBannerTitle',
  'tasksBannerBtnTxt',
);
export const getPetEStoreBannerData = builder(
  'campaignEStorePriority',
  'e_store_banner',
  'eStoreBannerText',
  'eStoreButtonText',
);

/**
 * Screens without an entry, such as 'Blog', give undefined for each content instead of failing.
 */
const petBuilders: Partial<Record<string, ReturnType<typeof builder>>> = {
  [PetCampaignScreen.PET_DASHBOARD]: getPetDashboardBannerData,
  [PetCampaignScreen.PET_TASKS]: getPetTasksBannerData,
  [PetCampaignScreen.E_STORE]: getPetEStoreBannerData,
};

/** The wine cellar's banners keep the text colour of their screen. */
export function getFeaturedBannerData(managers: Managers, onPress: OnCouponPress, contents?: CampaignContents) {
  const banners = bannersOf(managers, contents, (manager, content) => {
    const banner = getWineBannerData(manager, onPress, content);
    // Comes after the spread, so it replaces the text colour that the campaign's own colours may
    // bring.
    return banner && { ...banner, textColor: undefined };
  });
  return sortCampaignByPriority(banners, CampaignSectionPriorityParam.FEATURE);
}

export function getPetBannerData(
  managers: Managers,
  onPress: OnCouponPress,
  screen: PetCampaignScreen | 'Blog',
  contents?: CampaignContents,
) {
  // Each builder stores its section's priority as `campaignFeaturedPriority`, so the same sort
  // parameter works for the pet screens too.
  const banners = bannersOf(managers, contents, (manager, content) => petBuilders[screen]?.(manager, onPress, content));
  return sortCampaignByPriority(banners, CampaignSectionPriorityParam.FEATURE);
}
