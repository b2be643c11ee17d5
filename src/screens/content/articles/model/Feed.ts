import { compareNames } from '@/app/core/languageTag';
import type { Article } from './Article';
import type { TopicFilter } from './contentRecords';
import { newestFirst } from './newestFirst';

/** A paginated list, with the pages loaded so far. */
export interface Feed {
  contents: readonly Article[];
  page: number;
  lastPage: number;
}

export const emptyFeed: Feed = { contents: [], page: 0, lastPage: 1 };

/** Merges lists without duplicate ids. Of two records with the same id the later replaces the earlier. */
export const mergedById = <Entry extends { id: unknown }>(...lists: (readonly Entry[])[]) => [
  ...new Map(lists.flat().map((entry) => [entry.id, entry])).values(),
];

/** Adds a page. It may arrive twice, first from the cache. The first page resets the list. */
export const withPage = (feed: Feed, next: Feed): Feed => ({
  ...next,
  contents: newestFirst(mergedById(next.page > 1 ? feed.contents : [], next.contents)),
});

/** Adds the articles' topics to the known ones, whose selection is kept. */
export function withTopicsOf(articles: readonly Pick<Article, 'tag'>[], known: readonly TopicFilter[] = []) {
  const found = articles.flatMap(({ tag }) =>
    tag.flatMap(({ id, name }) => (id === undefined ? [] : [{ id, name, value: false }])),
  );
  return mergedById<TopicFilter>(found, known).sort((a, b) => compareNames(a.name, b.name));
}
