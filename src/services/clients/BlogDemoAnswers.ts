import type { CmsPage, StructuredContent } from '../model/records/CmsPage';
import type { DemoAnswers } from '../model/endpoint';
import type { blogEndpoints } from '../model/blogEndpoints';
import { eStorePage } from './eStorePage';

const article = (id: number, title: string, text: string, topic: string): StructuredContent => ({
  id,
  key: String(id),
  title,
  datePublished: `2026-0${(id % 6) + 1}-12T08:00:00Z`,
  availableLanguages: ['en-GB', 'en-YY'],
  contentFields: [
    { name: 'title', contentFieldValue: { data: title } },
    { name: 'subtitle', contentFieldValue: { data: text } },
    { name: 'text', contentFieldValue: { data: `<p>${text}</p>` } },
  ],
  taxonomyCategoryBriefs: [{ taxonomyCategoryId: id % 3, taxonomyCategoryName: topic }],
});
const pageOf = (...items: StructuredContent[]): CmsPage => ({ items, page: 1, lastPage: 1 });

const informational = pageOf(
  article(101, 'Wash less often, wash better', 'Jeans last longer when they are aired between washes.', 'Laundry'),
  article(102, 'What the refrigerator likes', 'Keep a hand’s width free at the back so that the air can move.', 'Food'),
  article(103, 'Descale in ten minutes', 'A spoon of citric acid keeps the kettle quick and quiet.', 'Kitchen'),
);
const behavioral = pageOf(
  article(201, 'Your evening routine', 'Start the dishwasher at night, when energy is often cheaper.', 'Energy'),
  article(202, 'A cooler bedroom', 'Cool it an hour before you sleep, then let it rise by two degrees.', 'Climate'),
);
const petCategories = pageOf(
  article(301, 'Food', 'What is good for dogs and cats, and what isn’t.', 'Pets'),
  article(302, 'Health', 'Vaccines, teeth and a healthy weight.', 'Pets'),
);
const petArticles = pageOf(
  article(311, 'How much water does a cat need?', 'About 50 millilitres a day for each kilogram.', 'Food'),
  article(312, 'Hair on the sofa', 'Brush twice a week in spring and autumn.', 'Health'),
);

export const blogDemoAnswers: DemoAnswers<typeof blogEndpoints> = {
  retrieveInformationalContent: () => informational,
  retrieveBehavioralContent: () => behavioral,
  retrieveEStoreData: eStorePage,
  retrievePetEncyclopediaCategories: () => petCategories,
  retrievePetEncyclopediaArticles: () => petArticles,
  fetchFavoriteBlogArticles: () => ({ Items: [] }),
};
