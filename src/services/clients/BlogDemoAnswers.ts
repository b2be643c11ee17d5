/*
 * Answers the blog endpoints from article lists held in the app. Article rows pass through
 * cmsArticle, with packagedAddress supplying the pictures, and onePage wraps the result, so lists
 * and single lookups share one conversion. The 'PET' widget selects the pet lists, and other
 * widgets get the general ones.
 */
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { blogEndpoints } from '../model/blogEndpoints';
import type { DemoAnswers } from '../model/endpoint';
import { cmsArticle, topicBriefs, type ArticleRow, type Topic } from '../model/records/cmsArticle';
import { cmsContent, onePage } from '../model/records/cmsContent';
import { behavioralArticles, informationalArticles, petArticles } from './demoArticles';
import { getEStoreMockData } from './getEStoreMockData';
import { petHabits } from './petHabits';

const pageOf = (rows: readonly ArticleRow[]) => onePage(rows.map((row) => cmsArticle(row, packagedAddress)));

const category = (id: number, title: string, description: string, picture: string, topics: Topic[]) =>
  cmsContent(
    id,
    title,
    { title, description, image: { image: packagedAddress(picture) } },
    { taxonomyCategoryBriefs: topicBriefs(topics) },
  );

export const petCategories = [
  category(301, 'Food and drink', 'What is good for dogs and cats, and what isn’t.', 'article-cat', [
    'Nutrition',
    'Water',
  ]),
  category(302, 'Care', 'A healthy coat, and when to see a vet.', 'article-dog', ['Grooming', 'Health']),
];

export const blogDemoAnswers: DemoAnswers<typeof blogEndpoints> = {
  retrieveInformationalContent: (widget) => pageOf(widget === 'PET' ? petArticles : informationalArticles),
  retrieveBehavioralContent: (widget) => pageOf(widget === 'PET' ? petHabits : behavioralArticles),
  // An empty page keeps the shape of a filled one, so the caller needs no separate case.
  fetchEnergyProviderPromos: () => pageOf([]),
  fetchEnergyProviderCard: () => pageOf([]),
  // Searches after conversion, because the id compared is that of the finished article. An unknown
  // id gives undefined.
  retrieveArticle: (id) =>
    pageOf([...informationalArticles, ...behavioralArticles, ...petArticles, ...petHabits]).items.find(
      (article) => article.id === id,
    ),
  retrieveEStoreData: getEStoreMockData,
  // These are already CMS content, so they skip pageOf, which expects article rows.
  retrievePetEncyclopediaCategories: () => onePage(petCategories),
  retrievePetEncyclopediaArticles: () => pageOf([...petArticles, ...petHabits]),
  fetchFavoriteBlogArticles: () => [],
};
