import type { Tag } from './Article';

/** What an article is shown to be about: its topics or, without any, its editors' keywords. */
export const getTagArticle = (tag: readonly Tag[] = [], metaTag: readonly string[] = []): readonly Tag[] =>
  tag.length > 0 ? tag : metaTag.map((name) => ({ name }));
