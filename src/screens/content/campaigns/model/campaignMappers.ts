/*
 * Turns pages of the content management system into campaign managers and campaign contents,
 * leaving out items that aren't offered in the locale. The two kinds are mapped apart and belong
 * together through a manager's `campaignReference`, which must equal the `id` of a content. Nested
 * groups of fields become plain records, and a group that is absent is read as an empty list.
 */
import type { CmsPage, ContentField } from '@/services/model/records/CmsPage';
import { DEFAULT_CMS_LOCALE } from '@/services/model/records/cmsLanguage';
import { CampaignType } from '@/services/model/records/cmsStructures';
import type { UserCampaign } from '@/services/model/records/Promotion';
import { named, recordOf, valueOf } from '../../articles/model/contentFields';
import type { BannerBlock, BlockName, CampaignContent, CampaignManager } from './Campaign';

/**
 * If a name occurs more than once, the first field counts. The empty list for a missing group
 * spares the callers a check.
 */
const groupOf = (fields: readonly ContentField[], name: string) => named(fields, name)[0]?.nestedContentFields ?? [];

/** An offer that wasn't made for a locale isn't shown there, unless it was made for everybody. */
const offeredIn = ({ items }: CmsPage, locale: string) =>
  items.filter(
    ({ availableLanguages }) =>
      availableLanguages?.some((each) => each === locale || each === DEFAULT_CMS_LOCALE) ?? true,
  );

export const getMappedCampaignsManager = (page: CmsPage, locale: string, claimed: readonly UserCampaign[] = []) =>
  offeredIn(page, locale).map(({ id, contentFields }): CampaignManager => {
    // The id of a linked item is preferred to the field's plain `data`. It is made a string
    // because contents are looked up by their string `id` with `===`.
    const link = named(contentFields, 'campaignReference')[0]?.contentFieldValue;
    // The spread stands first so that the computed values win over fields of the same name.
    // Claimed ids are converted to numbers before they are compared, so '42' marks item 42 as
    // active.
    return {
      ...recordOf(contentFields),
      id: String(id),
      campaignReference: link?.structuredContentLink?.id.toString() ?? link?.data,
      isActive: claimed.some(({ idCampaignManager }) => Number(idCampaignManager) === id),
    };
  });

/**
 * The type comes from the caller and isn't read from the page, so each mapper must be given the
 * page of its own kind.
 */
const contentsOfType = (type: CampaignType) => (page: CmsPage, locale: string) =>
  offeredIn(page, locale).map(({ id, contentFields: fields }): CampaignContent => {
    // The block's own fields stand beside its two claim groups: `getBannerImages` reads the former
    // for external campaigns and the latter for coupons.
    const block = (name: BlockName): BannerBlock => {
      const own = groupOf(fields, name);
      return {
        ...recordOf(own),
        pre_claim_code: recordOf(groupOf(own, 'pre_claim_code')),
        post_claim_code: recordOf(groupOf(own, 'post_claim_code')),
      };
    };
    // A content without a slug gets an empty one, while a missing category stays undefined.
    const { slug = '', titleId } = recordOf(fields);
    const detail = groupOf(fields, 'detail');
    // `points` may occur many times, so it is collected as a list; a point without a value becomes
    // [] and `flatMap` drops it.
    return {
      id: String(id),
      type,
      slug,
      titleId,
      colors: recordOf(groupOf(fields, 'colors')),
      active_colors: recordOf(groupOf(fields, 'active_colors')),
      detail: { ...recordOf(detail), points: named(detail, 'points').flatMap((point) => valueOf(point) ?? []) },
      explore_banner: block('explore_banner'),
      winelist_banner: block('winelist_banner'),
      featured_banner: block('featured_banner'),
      dashboard_banner: block('dashboard_banner'),
      tasks_banner: block('tasks_banner'),
      e_store_banner: block('e_store_banner'),
      inventory_banner: block('inventory_banner'),
    };
  });

export const getMappedExternalCampaigns = contentsOfType(CampaignType.EXTERNAL);
export const getMappedCouponCampaigns = contentsOfType(CampaignType.COUPON);
