/*
 * Decides which colours and pictures of a campaign apply, from the content's type and the
 * manager's state. A coupon that is active and not the default one counts as claimed, which
 * switches both its colours and its pictures to the active versions. For pictures two choices are
 * combined: the group of fields that is read, and the names that are looked up in it.
 */
import { CampaignType } from '@/services/model/records/cmsStructures';
import type { BannerField, BlockName, CampaignContent, CampaignManager } from './Campaign';

/**
 * The order is compared as text, so exactly '0' marks a default campaign; '00' or a missing order
 * doesn't.
 */
export const isDefaultCampaign = ({ campaignOrder }: CampaignManager) => campaignOrder === '0';

/** Whether the person has claimed the campaign's coupon, so that there is a code. */
export const isClaimed = (manager: CampaignManager, content: CampaignContent) =>
  content.type === CampaignType.COUPON && manager.isActive && !isDefaultCampaign(manager);

/**
 * The active colours are renamed to the keys of `colors`, so that callers read one shape. An
 * active colour that is missing stays undefined; the plain one doesn't take its place.
 */
export function getCampaignColors(content: CampaignContent, isActive: boolean, isDefault: boolean) {
  if (content.type !== CampaignType.COUPON || !isActive || isDefault) return content.colors;
  const { activeTextColor, activeBtnBackgroundColor, activeBtnTextColor } = content.active_colors;
  return { textColor: activeTextColor, btnBackgroundColor: activeBtnBackgroundColor, btnTextColor: activeBtnTextColor };
}

type Pair = readonly [product: BannerField, background: BannerField];

/**
 * For 'tasks', the first plain field is `tasksBannerProductImg` and the first claimed one
 * `tasksBannerProductImgActive`.
 */
const usualFields = (name: 'wineList' | 'dashboard' | 'tasks' | 'eStore') =>
  ({
    plain: [`${name}BannerProductImg`, `${name}BannerBackgroundImg`],
    claimed: [`${name}BannerProductImgActive`, `${name}BannerBackgroundImgActive`],
  }) as const;

/**
 * The explore and featured blocks don't follow the pattern of `usualFields`, so their names are
 * spelled out. `satisfies` checks the names but keeps the exact keys, from which `ClaimableBlock`
 * is derived; `inventory_banner` is not among them.
 */
const imageFields = {
  explore_banner: {
    plain: ['cardProductImg', 'cardBackgroundImg'],
    claimed: ['activeCardProductImg', 'activeCardBackgroundImg'],
  },
  featured_banner: {
    plain: ['featuredBannerProductImage', 'featuredBannerBackgroundImage'],
    claimed: ['featuredBannerProductImgActive', 'featuredBannerBackgroundImgActive'],
  },
  winelist_banner: usualFields('wineList'),
  dashboard_banner: usualFields('dashboard'),
  tasks_banner: usualFields('tasks'),
  e_store_banner: usualFields('eStore'),
} satisfies Partial<Record<BlockName, { plain: Pair; claimed: Pair }>>;

export type ClaimableBlock = keyof typeof imageFields;

/** An external campaign has one pair of pictures in a block; a coupon has one before its claim and one after. */
export function getBannerImages(name: ClaimableBlock, content: CampaignContent, manager: CampaignManager) {
  const block = content[name];
  const isCoupon = content.type === CampaignType.COUPON;
  const hasCode = isClaimed(manager, content);
  // On the wine list, an unclaimed coupon reads `wineListBannerProductImg` from `pre_claim_code`,
  // and a claimed one `wineListBannerProductImgActive` from `post_claim_code`. An external
  // campaign reads the plain name from the block itself, as `hasCode` is false for it.
  const images = isCoupon ? block[hasCode ? 'post_claim_code' : 'pre_claim_code'] : block;
  const [product, background] = imageFields[name][hasCode ? 'claimed' : 'plain'];
  return { product: images[product], background: images[background] };
}
