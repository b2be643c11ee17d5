import { cmsImageAddress } from '@/services/model/records/cmsImage';
import type { ContentField, StructuredContent } from '@/services/model/records/CmsPage';
import type { Tag } from './Article';

/** The address of a field's picture, if it has one. */
export function imageOf({ contentFieldValue }: ContentField) {
  const contentUrl = contentFieldValue?.image?.contentUrl;
  return contentUrl ? cmsImageAddress(contentUrl) : undefined;
}

/** A picture's address, or a text. */
export const valueOf = (field: ContentField) => imageOf(field) ?? field.contentFieldValue?.data;

/** The fields' values by their names. Of two with one name the later holds. */
export const recordOf = (fields: readonly ContentField[] = []): Record<string, string | undefined> =>
  Object.fromEntries(fields.map((field) => [field.name, valueOf(field)]));

export const named = (fields: readonly ContentField[], name: string) => fields.filter((field) => field.name === name);

export const tagsOf = ({ taxonomyCategoryBriefs = [] }: StructuredContent): Tag[] =>
  taxonomyCategoryBriefs.map((brief) => ({ id: brief.taxonomyCategoryId, name: brief.taxonomyCategoryName }));
