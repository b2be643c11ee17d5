import { isProvider, ProviderType } from '@/services/configuration/model/configEnums';
import type { DiscoverItem } from '@/services/configuration/model/Configuration';
import { isDeal } from './deals';

export interface NewsItem extends DiscoverItem {
  /** Keys, or the texts of an article. */
  title?: string;
  description?: string;
  /** It's an article of the content management system. */
  fromLiferay?: boolean;
  category?: string;
  tag?: readonly { name: string }[];
  liferayCategory?: string;
  imagePath?: string;
  isPromo?: boolean;
}

export interface NewsCategory {
  id: string;
  categoryKey: string;
}

export const ALL_NEWS = 'all';

export const isNews = (item: DiscoverItem): item is NewsItem => !isDeal(item);

const isCategory = (entry: unknown): entry is NewsCategory =>
  typeof Object(entry).id === 'string' && typeof Object(entry).categoryKey === 'string';

/** "All", then the valid categories of the response. */
export const newsCategories = (list: readonly unknown[] = []): NewsCategory[] => [
  { id: ALL_NEWS, categoryKey: 'GLOBALS.GENERAL.ALL' },
  ...list.filter(isCategory).filter(({ id }) => id !== ALL_NEWS),
];

/** The items of a category in an earlier response. The response for a single category isn't used for "all". */
export function knownOf<Item extends DiscoverItem>(held: readonly Item[], category: string) {
  if (category !== ALL_NEWS) return held.filter((item) => item.category === category);
  return new Set(held.map((item) => item.category)).size > 1 ? held : [];
}

export const newsTagOf = ({ fromLiferay, category, tag }: NewsItem) =>
  !fromLiferay || isProvider(category, ProviderType.OSTROM, ProviderType.OCTOPUS) ? category : tag?.[0]?.name;
