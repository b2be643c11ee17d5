import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { WineQuery } from './wineQueryReport';

export interface OwnFilterPageProps {
  /** Tells product analytics what was searched for. */
  reportQuery: (query: WineQuery) => void;
}

/** The filters of an appliance whose list isn't one of recipes: a wine cellar brings its `VWCFilters`. */
export const ownFilterPages = defineLazyPoint<ComponentType<OwnFilterPageProps>>('ownFilterPages', { withLogic: true });
