import type { CampaignType } from '@/services/model/records/cmsStructures';

type Texts<Name extends string> = Partial<Record<Name, string>>;

/** Integers as strings. If one is empty, the campaign isn't shown in that place. */
type Priority =
  | 'campaignOrder'
  | `campaign${'Explore' | 'Winelist' | 'Featured' | 'Dashboard' | 'Tasks' | 'EStore'}Priority`;

/** When and where a campaign runs, and whether the person has claimed it. */
export interface CampaignManager extends Texts<
  Priority | `campaignDate${'From' | 'To'}` | `shop${'App' | 'Website'}Url${'' | 'Explore'}`
> {
  id: string;
  /** The id of its content. */
  campaignReference?: string;
  isActive: boolean;
}

type Pictured = `${'wineList' | 'dashboard' | 'tasks' | 'eStore' | 'inventory'}Banner`;

export type BannerField =
  | `card${'PromoTxt' | 'PromoSubtitle' | 'BtnTxt' | 'DiscountImg'}`
  | `${'card' | 'activeCard' | Pictured}${'Product' | 'Background'}Img`
  | `${Pictured | 'featuredBanner'}${'Product' | 'Background'}ImgActive`
  | `featuredBanner${'Product' | 'Background'}Image`
  | `${'wineList' | 'tasks' | 'inventory'}Banner${'Title' | 'BtnTxt'}`
  | `${'featured' | 'dashboard' | 'eStore'}${'Banner' | 'Button'}Text`;

export interface BannerBlock extends Texts<BannerField> {
  pre_claim_code: Texts<BannerField>;
  post_claim_code: Texts<BannerField>;
}

export type BlockName =
  `${'explore' | 'winelist' | 'featured' | 'dashboard' | 'tasks' | 'e_store' | 'inventory'}_banner`;

export type DetailBannerTexts = Texts<`detailBanner${'Title' | 'Subtitle' | 'ActiveTitle'}Txt`>;

/** What the page of a coupon shows. */
export interface CampaignDetail
  extends
    DetailBannerTexts,
    Texts<'headText' | 'headImg' | 'petImg' | 'description' | 'subDescription' | `loaderColor${1 | 2}`> {
  points: readonly string[];
}

/** What the banners of a campaign show. */
export interface CampaignContent extends Record<BlockName, BannerBlock> {
  id: string;
  type: CampaignType;
  slug: string;
  /** Its category. */
  titleId?: string;
  colors: Texts<'textColor' | 'btnBackgroundColor' | 'btnTextColor'>;
  active_colors: Texts<'activeTextColor' | 'activeBtnBackgroundColor' | 'activeBtnTextColor'>;
  detail: CampaignDetail;
}

/** An entry per manager; undefined if its content is unknown. */
export type CampaignContents = readonly (CampaignContent | undefined)[];

export interface CampaignActivation {
  slug: string;
  idCampaignManager: string;
}
