import { matchesSearch } from '@/app/core/search';
import type { Article } from '@/screens/content/articles/model/Article';
import type { TopicFilter } from '@/screens/content/articles/model/contentRecords';

/** The minimum length, as shorter texts would match nearly every article. */
const SHORTEST = 3;

/** The articles whose title or description contains the text, ignoring case. */
export function articlesWith<Known extends Partial<Pick<Article, 'title' | 'description'>>>(
  keyword: string,
  articles: readonly Known[],
) {
  if (keyword.length < SHORTEST) return articles;
  return articles.filter(({ title, description }) => matchesSearch([title, description].join(' '), keyword));
}

/** Filters by topic, as the demo's service returns the articles of all topics. */
export const articlesAbout = (topics: readonly TopicFilter[], articles: readonly Article[]) =>
  topics.length === 0
    ? articles
    : articles.filter(({ tag }) => tag.some(({ name }) => topics.some((topic) => topic.name === name)));
