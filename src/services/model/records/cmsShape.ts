import { listOrNone, text } from '../shape';

/** A content without fields can't be shown. Its other lists may be null. */
export const cmsContentShape = {
  contentFields: [{ name: text, nestedContentFields: listOrNone({}) }],
  taxonomyCategoryBriefs: listOrNone({}),
} as const;

/** A trait of the endpoints that return a page of contents. */
export const ofContents = { holds: { items: [cmsContentShape] } } as const;
