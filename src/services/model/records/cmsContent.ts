import type { CmsPage, ContentField, StructuredContent } from './CmsPage';
import { DEFAULT_CMS_LOCALE } from './cmsLanguage';

/**
 * A value, a picture by its `contentUrl`, a link to another content, or a group of fields. An array becomes several
 * fields of the same name.
 */
type Value = string | number | boolean | { image: string } | { link: number } | { fields: Fields };
export type Fields = { [name: string]: Value | readonly Value[] | undefined };

function fieldOf(name: string, value: Value): ContentField {
  if (typeof value !== 'object') return { name, contentFieldValue: { data: String(value) } };
  if ('image' in value) return { name, contentFieldValue: { image: { contentUrl: value.image } } };
  if ('link' in value) return { name, contentFieldValue: { structuredContentLink: { id: value.link } } };
  return { name, contentFieldValue: {}, nestedContentFields: fieldsOf(value.fields) };
}

export const fieldsOf = (fields: Fields): ContentField[] =>
  Object.entries(fields).flatMap(([name, values = []]) => [values].flat().map((value) => fieldOf(name, value)));

/** Creates a content in the format of the content management system, for the demo and the local cloud. */
export const cmsContent = (
  id: number,
  title: string,
  fields: Fields,
  more?: Partial<StructuredContent>,
): StructuredContent => ({
  id,
  key: String(id),
  title,
  datePublished: '2026-01-12T08:00:00Z',
  // The languages of the samples' texts.
  availableLanguages: ['en-GB', 'de-DE', 'it-IT', 'fr-FR', 'es-ES', 'pl-PL', DEFAULT_CMS_LOCALE],
  contentFields: fieldsOf(fields),
  ...more,
});

export const onePage = (items: readonly StructuredContent[]): CmsPage => ({ items, page: 1, lastPage: 1 });
