/*
 * Turns pages of the content management system into the app's records. Articles, shops, cards and
 * categories first pass contentsOf, which keeps the contents available in one locale; then each
 * content's fields are gathered by name. Partners skip that filter and are instead checked for
 * completeness.
 */
import { DEFAULT_CMS_LOCALE } from '@/services/model/records/cmsLanguage';
import type { CmsPage, StructuredContent } from '@/services/model/records/CmsPage';
import { requestLanguage } from '@/services/requestLanguage';
import { articleOf } from './model/articleOf';
import { imageOf, recordOf, tagsOf } from './model/contentFields';
import type { CardOrPromo, ContentRecord, PetEncyclopediaCategory, PromoPartner } from './model/contentRecords';

type Languages = readonly string[];

/** The contents that exist in the person's language or, with `inDefaultLocale`, in the one for everybody. */
export function filterNotTranslatedArticles(
  contents: readonly StructuredContent[] | undefined,
  inDefaultLocale?: boolean,
  available?: Languages,
) {
  // With inDefaultLocale the list of available languages has no effect.
  const locale = inDefaultLocale ? DEFAULT_CMS_LOCALE : requestLanguage('cms', available);
  // Missing contents stay undefined, which contentsOf relies on. A content that names no languages
  // is dropped.
  return contents?.filter(({ availableLanguages }) => availableLanguages?.includes(locale));
}

function contentsOf({ items }: CmsPage, inDefaultLocale?: boolean, available?: Languages) {
  const contents = filterNotTranslatedArticles(items, inDefaultLocale, available);
  // Only a page without an items list throws; an empty list, or one where nothing passes the
  // filter, gives an empty result.
  if (!contents) throw new Error('The page has no items');
  return contents;
}

/**
 * The key is preferred as id, and a numeric id becomes text: 7 without a key gives "7". Defaults
 * apply only to undefined.
 */
const headOf = ({ id, key = String(id), datePublished = '', title }: StructuredContent) => ({
  id: key,
  date: datePublished,
  titleId: title,
});

export const getMappedArticles = (page: CmsPage, inDefaultLocale?: boolean) =>
  contentsOf(page, inDefaultLocale).map(articleOf);

/** Shops, their entries and their links. */
export const getECommerceContent = (page: CmsPage, inDefaultLocale?: boolean): ContentRecord[] =>
  contentsOf(page, inDefaultLocale).map((content) => ({ ...recordOf(content.contentFields), ...headOf(content) }));

export const getMappedCardsAndPromos = (page: CmsPage) =>
  contentsOf(page, true).map((content) => {
    const record: CardOrPromo = { ...headOf(content), images: [], cards: [] };
    // Pictures and card links add up over repeated fields, and those without an address or link
    // are skipped. Of other fields with one name the last holds.
    for (const field of content.contentFields) {
      // A duplicated field has "CopyOf" in its name.
      const name = field.name.replace('CopyOf', '');
      const image = imageOf(field);
      const link = field.contentFieldValue?.structuredContentLink;
      if (name === 'images') record.images.push(...(image ? [image] : []));
      else if (name === 'cards') record.cards.push(...(link ? [link.id] : []));
      else record[name] = field.contentFieldValue?.data;
    }
    return record;
  });

export const getMappedPetEncyclopediaCategories = (page: CmsPage, available?: Languages) =>
  contentsOf(page, false, available).map((content) => {
    const { id } = headOf(content);
    const category: PetEncyclopediaCategory = { id, timelineImages: [], isPetCategory: true, tag: tagsOf(content) };
    for (const field of content.contentFields) {
      // An "image" field without an address falls to the else branch and is stored as data, like
      // the other fields. Names aren't shortened here, so "CopyOfimage" stays a field of its own.
      const image = field.name === 'image' && imageOf(field);
      if (image) category.timelineImages.push(image);
      else category[field.name] = field.contentFieldValue?.data;
    }
    return category;
  });

/**
 * The defaults let a response without items, or an item without fields, give no partner instead of
 * an error.
 */
export const getPromoPartnersFromResponse = ({ items = [] }: Partial<CmsPage>): PromoPartner[] =>
  items.flatMap(({ contentFields = [] }: Partial<StructuredContent>) => {
    const {
      partner_id: partnerId,
      partner_name: partnerName,
      partner_category: partnerCategory,
    } = recordOf(contentFields);
    // The last such field is taken, in line with recordOf. The record's own value won't do, since
    // it could be plain text where the picture has no address.
    const logo = contentFields.findLast(({ name }) => name === 'partner_image');
    const partnerImage = logo && imageOf(logo);
    return partnerId && partnerName && partnerCategory && partnerImage
      ? [{ partnerId, partnerName, partnerCategory, partnerImage }]
      : [];
  });
