import type { Article } from './Article';
import type { TopicFilter } from './contentRecords';
import { newestFirst } from './newestFirst';

/** The pages of a list that have come so far. */
export interface Feed {
  contents: readonly Article[];
  page: number;
  lastPage: number;
}

export const emptyFeed: Feed = { contents: [], page: 0, lastPage: 1 };

/** Records by their ids: a later one takes the place of an earlier. */
export const mergedById = <Entry extends { id: unknown }>(...lists: (readonly Entry[])[]) => [
  ...new Map(lists.flat().map((entry) => [entry.id, entry])).values(),
];

/** A page may come twice, first as it was stored. The first page begins the list anew. */
export const withPage = (feed: Feed, next: Feed): Feed => ({
  ...next,
  contents: newestFirst(mergedById(next.page > 1 ? feed.contents : [], next.contents)),
});

/** The known topics, chosen as they are, and those that the articles add. */
export function withTopicsOf(articles: readonly Pick<Article, 'tag'>[], known: readonly TopicFilter[] = []) {
  const found = articles.flatMap(({ tag }) =>
    tag.flatMap(({ id, name }) => (id === undefined ? [] : [{ id, name, value: false }])),
  );
  return mergedById<TopicFilter>(found, known).sort((a, b) => a.name.localeCompare(b.name));
}
