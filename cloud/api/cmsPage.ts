import type { CmsPage } from '@/services/model/records/CmsPage';
import { blogDemoAnswers as demo } from '@/services/clients/BlogDemoAnswers';
import type { Call } from './Handlers';

const dryer = {
  id: 1,
  title: 'A dryer to go with it',
  contentFields: [{ name: 'eCommerceLink', contentFieldValue: { data: 'https://shop.kuv.example/dryers' } }],
};

/** By structure, what the content management system holds. */
const contents: Record<string, (() => CmsPage | undefined) | undefined> = {
  informational: () => demo.retrieveInformationalContent?.(''),
  behavioral: () => demo.retrieveBehavioralContent?.(''),
  'pet-informational': () => demo.retrievePetEncyclopediaArticles?.(),
  'pet-encyclopedia-categories': () => demo.retrievePetEncyclopediaCategories?.(),
  'pet-encyclopedia-articles': () => demo.retrievePetEncyclopediaArticles?.(),
  'e-store': () => demo.retrieveEStoreData?.('en-GB'),
  'td-purchase-proposal': () => ({ items: [dryer] }),
};

export const cmsPage = ({ path }: Call): CmsPage =>
  contents[path.structure!]?.() ?? { items: [], page: 1, lastPage: 1 };
