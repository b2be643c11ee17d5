/*
 * Turns the filter of a content query into a test for one content. The text is cut into
 * comparisons, each becomes a test, and a content passes when one of them holds.
 */
import type { StructuredContent } from '@/services/model/records/CmsPage';
import { Refusal } from '../http/Refusal';

type Test = (content: StructuredContent) => boolean;

/** One comparison, and what joins it to the next. */
const TERM = /(?:taxonomyCategoryIds\/any\(t:t eq (\d+)\)|([\w/]+) eq (?:(\d+)|'((?:[^']|'')*)'))(?: or |$)/gy;

/**
 * Values are compared as text, hence the id as a string. A path that names no field gives no
 * values, so its comparison fails.
 */
const valuesOf = (content: StructuredContent, path: string) =>
  path === 'id'
    ? [String(content.id)]
    : content.contentFields
        .filter(({ name }) => path === `contentFields/${name}`)
        .map((field) => field.contentFieldValue?.data);

/** Reads a filter: comparisons by "eq", of which one has to hold. */
export function cmsFilter(filter = ''): Test {
  const terms = [...filter.matchAll(TERM)];
  // Matching stops at the first part that isn't a comparison, so the pieces joined again are
  // shorter than the filter.
  if (terms.map(([whole]) => whole).join('') !== filter) throw new Refusal(400, { title: 'The filter is malformed' });
  const tests = terms.map(([, topic, path = '', number, text = '']): Test =>
    topic
      ? ({ taxonomyCategoryBriefs = [] }) =>
          taxonomyCategoryBriefs.some((brief) => brief.taxonomyCategoryId === Number(topic))
      : (content) => valuesOf(content, path).includes(number ?? text.replaceAll("''", "'")),
  );
  // Without a filter there are no tests, and everything passes.
  return (content) => tests.length === 0 || tests.some((test) => test(content));
}
