import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { WineQuery } from './wineQueryReport';

export interface OwnFilterPageProps {
  /** Reports the search to product analytics. */
  reportQuery: (query: WineQuery) => void;
}

/** Filter pages for appliances whose list doesn't contain recipes, such as `VWCFilters` for wine cellars. */
export const ownFilterPages = defineLazyPoint<ComponentType<OwnFilterPageProps>>('ownFilterPages', { withLogic: true });
