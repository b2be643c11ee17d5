import { cmsContent, type Fields } from './cmsContent';
import type { StructuredContent } from './CmsPage';

/** The topics of the sample articles. Only these have such ids. */
const topics = {
  Laundry: 1,
  Cooking: 2,
  'Food storage': 3,
  Dishes: 4,
  'Air and climate': 5,
  Energy: 6,
  Wine: 7,
  Pets: 8,
  Cleaning: 9,
  Family: 10,
  Nutrition: 21,
  Water: 22,
  Grooming: 23,
  Health: 24,
} as const;
export type Topic = keyof typeof topics;

export const topicBriefs = (names: readonly Topic[]) =>
  names.map((name) => ({ taxonomyCategoryId: topics[name], taxonomyCategoryName: name }));

/** The source of a sample article. */
export interface ArticleRow {
  id: number;
  /** "YYYY-MM-DD". */
  day: string;
  topics: readonly Topic[];
  /** The name of its row in a table of pictures. */
  picture: string;
  title: string;
  description: string;
  /** Markdown. */
  body: string;
  more?: Fields;
}

/** `contentUrlOf` returns the URL of a picture: those of the demo are bundled with the app. */
export const cmsArticle = (row: ArticleRow, contentUrlOf: (picture: string) => string): StructuredContent =>
  cmsContent(
    row.id,
    row.title,
    {
      title: row.title,
      description: row.description,
      articleContent: row.body,
      timelineImages: { image: contentUrlOf(row.picture) },
      contentType: 'informational',
      mediaType: 'picture',
      ...row.more,
    },
    { datePublished: `${row.day}T08:00:00Z`, taxonomyCategoryBriefs: topicBriefs(row.topics) },
  );
