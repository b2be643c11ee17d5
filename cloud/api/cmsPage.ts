/*
 * Serves contents by page or by id, from the files in `cloud/contents`, which are loaded once and
 * joined by structure. A page is filtered, then sorted, then cut, and only what is left is
 * translated. Filters therefore compare the untranslated fields.
 */
import { fieldsOf } from '@/services/model/records/cmsContent';
import type { CmsPage, StructuredContent } from '@/services/model/records/CmsPage';
import { Refusal } from '../http/Refusal';
import { joinNamed } from '../joinNamed';
import { loadFolder } from '../loadFolder';
import { cmsFilter } from './cmsFilter';
import type { Content, Contents } from './Contents';
import type { Call } from './Handlers';

const files = await loadFolder<{ contents?: Contents }>('cloud/contents');
const structures: Partial<Contents> = joinNamed(files.map(({ contents }) => contents));

const PAGE_SIZE = 20;

/** In the locale that was asked for, as far as it has been translated. */
function localised({ translations = {}, ...content }: Content, { headers }: Pick<Call, 'headers'>): StructuredContent {
  // The whole header is the key, so another spelling of the locale finds no translation and the
  // original fields stay.
  const own = fieldsOf(translations[headers['accept-language'] ?? ''] ?? {});
  return {
    ...content,
    availableLanguages: [...(content.availableLanguages ?? []), ...Object.keys(translations)],
    contentFields: content.contentFields.map((field) => own.find(({ name }) => name === field.name) ?? field),
  };
}

export function cmsPage(call: Omit<Call, 'person'>): CmsPage {
  const { filter, sort, page: asked, pageSize } = call.query;
  const found = (structures[call.path.structure!] ?? []).filter(cmsFilter(filter));
  // `filter` has made a new array, so sorting in place leaves the shared one in its order.
  // Contents without a date come last.
  if (sort === 'datePublished:desc') found.sort((a, b) => (b.datePublished ?? '').localeCompare(a.datePublished ?? ''));
  // A missing, zero or unreadable number falls back to the default.
  const page = Number(asked) || 1;
  const size = Number(pageSize) || PAGE_SIZE;
  // With 45 found and a size of 20, page 3 takes 40 to 60, which gives the last 5, and `lastPage`
  // is 3. With none found it's 1.
  return {
    items: found.slice((page - 1) * size, page * size).map((content) => localised(content, call)),
    page,
    lastPage: Math.max(1, Math.ceil(found.length / size)),
  };
}

/** One content, whatever its structure. */
export function cmsContentById(call: Call): StructuredContent {
  const content = Object.values(structures)
    .flat()
    .find((each) => String(each?.id) === call.path.id);
  if (!content) throw new Refusal(404, { title: 'No such content' });
  return localised(content, call);
}
