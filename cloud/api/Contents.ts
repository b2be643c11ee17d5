import { cmsArticle, type ArticleRow } from '@/services/model/records/cmsArticle';
import type { Fields } from '@/services/model/records/cmsContent';
import type { StructuredContent } from '@/services/model/records/CmsPage';

export interface Content extends StructuredContent {
  /** By locale, the fields that read otherwise there. */
  translations?: Record<string, Fields | undefined>;
}

/** What a file in `contents/` exports as `contents`: by structure, what the content management system holds. */
export type Contents = Record<string, readonly Content[]>;

/** The `contentUrl` of a row in a table of pictures. */
export const cmsPicture = (name: string) => `/assets/pictures/${name}.webp`;

export type ServedArticle = ArticleRow & Pick<Content, 'translations'>;

export const served = (rows: readonly ServedArticle[]): Content[] =>
  rows.map((row) => ({ ...cmsArticle(row, cmsPicture), translations: row.translations }));
