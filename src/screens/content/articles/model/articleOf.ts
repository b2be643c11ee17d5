/*
 * Builds an article from a content by looking up its fields by name. Single values come from one
 * record, where the later of two duplicates holds, while pictures and meta tags are collected from
 * all fields of their name. Nested groups become the side lists that tell of the body's pictures
 * by index. Missing texts become empty and unknown types null.
 */
import { cmsImageAddress } from '@/services/model/records/cmsImage';
import type { ContentField, StructuredContent } from '@/services/model/records/CmsPage';
import type { Article, ImageCredit } from './Article';
import { ArticleContentType, InformationalMediaType } from './contentEnums';
import { named, recordOf, tagsOf, valueOf } from './contentFields';

/**
 * Only an exact match passes: "video" is kept, while "Video" or a missing text gives null.
 */
const oneOf = <Value>(values: Record<string, Value>, text?: string) =>
  Object.values(values).find((value) => value === text) ?? null;

/** The groups of one name, each of which tells of the picture with its `index`. */
const groups = (fields: readonly ContentField[], name: string) =>
  named(fields, name).map((group) => recordOf(group.nestedContentFields));

/**
 * Values arrive as text, but pictures and slides are later compared by strict equality, so both
 * indexes must become numbers. Without a carouselIndex the credit goes to slide 0, the article's
 * own picture.
 */
const creditOf = ({ index, carouselIndex = '0', caption, origin }: ReturnType<typeof recordOf>): ImageCredit => ({
  index: Number(index),
  carouselIndex: Number(carouselIndex),
  caption,
  origin,
});

export function articleOf(content: StructuredContent): Article {
  const fields = content.contentFields;
  const field = recordOf(fields);
  // A field without a value yields an empty list, which flatMap removes.
  const all = (name: string) => named(fields, name).flatMap((each) => valueOf(each) || []);
  // Reads one named value from each group and skips groups that lack it. A height group with index
  // "1" and height "180" becomes index 1 with height "180".
  const ofPictures = <Entry extends object>(list: string, name: string, entryOf: (value: string) => Entry) =>
    groups(fields, list).flatMap(({ index, [name]: value }) =>
      value ? [{ index: Number(index), ...entryOf(value) }] : [],
    );
  // The id is the content's own, unlike headOf in contentMappers, which prefers the key.
  return {
    id: String(content.id),
    date: content.datePublished ?? '',
    titleId: content.title,
    title: field.title ?? content.title,
    description: field.description ?? '',
    articleContent: field.articleContent ?? '',
    timelineImages: all('timelineImages'),
    tag: tagsOf(content),
    metaTag: all('metaTag'),
    contentType: oneOf(ArticleContentType, field.contentType),
    mediaType: oneOf(InformationalMediaType, field.mediaType),
    videoLink: field.videoLink ? cmsImageAddress(field.videoLink) : '',
    partnerLink: field.partnerLink ?? '',
    partnerText: field.partnerText ?? '',
    liferayCategory: field.liferayCategory,
    article_main_images_informations: groups(fields, 'article_main_images_informations').map(creditOf),
    article_content_images_informations: groups(fields, 'article_content_images_informations').map(creditOf),
    article_media_video_link: ofPictures('article_media_video_link', 'link', (link) => ({
      link: cmsImageAddress(link),
    })),
    article_media_carousel: ofPictures('article_media_carousel', 'image', (image) => ({ image })),
    article_media_height: ofPictures('article_media_height', 'height', (height) => ({ height })),
  };
}
