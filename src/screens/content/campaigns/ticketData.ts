/*
 * Builds the tickets of the wine list and the inventory from managers and their contents. Both
 * functions hand `bannersOf` a callback that makes one ticket, drop the undefined results and sort
 * by a priority that was copied onto the ticket. The wine list requires a priority and picks
 * pictures by claim state, while the inventory reads one fixed set of fields and treats no ticket
 * as a coupon.
 */
import {
  bannerBasics,
  bannersOf,
  buttonTextOf,
  colorsOf,
  onBannerPress,
  type Managers,
  type OnCouponPress,
} from './bannerBasics';
import { BannerTicketVariantEnum } from './model/BannerTicketVariantEnum';
import type { CampaignContent, CampaignContents, CampaignManager } from './model/Campaign';
import { CampaignSectionPriorityParam } from './model/campaignEnums';
import { getBannerImages } from './model/campaignLook';
import { sortCampaignByPriority } from './model/sortCampaignByPriority';

/**
 * Fills the place of the coupon handler for tickets that are never coupons.
 */
const nothing = () => {};

/**
 * Renames the colours to the keys that `offersOfTickets` reads.
 */
function buttonColorsOf(manager: CampaignManager, content: CampaignContent) {
  const { btnTextColor, btnBackgroundColor } = colorsOf(manager, content);
  return { buttonTextColor: btnTextColor, buttonBackgroundColor: btnBackgroundColor };
}

export function getWinelistBannerData(onPress: OnCouponPress, managers: Managers, contents?: CampaignContents) {
  const tickets = bannersOf(managers, contents, (manager, content) => {
    const { campaignWinelistPriority } = manager;
    // An empty or missing priority keeps the campaign off the wine list. '0' is a non-empty
    // string, so it does give a ticket.
    if (!campaignWinelistPriority) return undefined;
    const { wineListBannerTitle, wineListBannerBtnTxt } = content.winelist_banner;
    const { product, background } = getBannerImages('winelist_banner', content, manager);
    // The priority must be on the ticket itself, since the sort below reads it from there and no
    // longer sees the manager.
    return {
      ...bannerBasics(manager, content, onPress),
      ...buttonColorsOf(manager, content),
      variantStyle: BannerTicketVariantEnum.WITH_BUTTON,
      title: wineListBannerTitle,
      image: product,
      backgroundImage: background,
      buttonText: buttonTextOf(manager, content, wineListBannerBtnTxt),
      campaignWinelistPriority,
      campaignCategory: content.titleId ?? '',
    };
  }).filter((ticket) => ticket !== undefined);
  // Priorities are strings but are compared as numbers, so '10' and '2' come out as '2', '10'.
  return sortCampaignByPriority(tickets, CampaignSectionPriorityParam.WINELIST);
}

/** Nothing is claimed in the inventory: each of its tickets leads to the shop. */
export function getInventoryBannerData(managers: Managers, contents?: CampaignContents) {
  // This callback doesn't ask for a priority: a ticket whose manager has no `campaignOrder` is
  // still made, and the sort puts it last.
  const tickets = bannersOf(managers, contents, (manager, content) => {
    const block = content.inventory_banner;
    return {
      ...bannerBasics(manager, content, nothing),
      ...buttonColorsOf(manager, content),
      variantStyle: BannerTicketVariantEnum.BIG_TEXT,
      title: block.inventoryBannerTitle,
      image: block.inventoryBannerProductImg,
      backgroundImage: block.inventoryBannerBackgroundImg,
      buttonText: block.inventoryBannerBtnTxt,
      campaignInventoryPriority: manager.campaignOrder,
      isCouponCampaign: false,
      // Must stand after the spread of `bannerBasics`, so that this handler wins over one from
      // there. The flag is passed along with the manager because the press is handled from that
      // object, not from the ticket.
      buttonOnPress: () => onBannerPress({ ...manager, isCouponCampaign: false }, nothing),
    };
  }).filter((ticket) => ticket !== undefined);
  // This field exists on the ticket alone and is filled from `campaignOrder`, so it isn't one of
  // the manager fields in `CampaignSectionPriorityParam`.
  return sortCampaignByPriority(tickets, 'campaignInventoryPriority');
}
