import type { Article } from '@/screens/content/articles/model/Article';
import type { TopicFilter } from '@/screens/content/articles/model/contentRecords';

/** Shorter words would find nearly everything. */
const SHORTEST = 3;

/** The articles whose title or description holds the word, in any letter case. */
export function articlesWith<Known extends Partial<Pick<Article, 'title' | 'description'>>>(
  keyword: string,
  articles: readonly Known[],
) {
  if (keyword.length < SHORTEST) return articles;
  const wanted = keyword.toLocaleLowerCase();
  return articles.filter(({ title, description }) =>
    [title, description].some((text) => text?.toLocaleLowerCase().includes(wanted)),
  );
}

/** The demo's service sends the articles of all topics. */
export const articlesAbout = (topics: readonly TopicFilter[], articles: readonly Article[]) =>
  topics.length === 0
    ? articles
    : articles.filter(({ tag }) => tag.some(({ name }) => topics.some((topic) => topic.name === name)));
