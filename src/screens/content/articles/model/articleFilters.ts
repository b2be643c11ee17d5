import type { Article } from './Article';

export interface ArticleFilters {
  /** Topic ids; empty for all topics. */
  topics: readonly number[];
  onlyFavorites: boolean;
}

/** The articles that pass, with the favourites marked. */
export const shownArticles = (
  articles: readonly Article[],
  favoriteIds: readonly string[],
  { topics, onlyFavorites }: ArticleFilters,
): Article[] =>
  articles
    .map((article) => ({ ...article, isFavorite: favoriteIds.includes(article.id) }))
    .filter(({ isFavorite }) => isFavorite || !onlyFavorites)
    .filter(({ tag }) => topics.length === 0 || tag.some(({ id }) => id !== undefined && topics.includes(id)));
