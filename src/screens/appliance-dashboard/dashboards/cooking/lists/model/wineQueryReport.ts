/*
 * Flattens a wine query into two parallel lists, filter names and value texts, and adds a sorting
 * name and value with defaults.
 */
import { MixpanelSortingNames, MixpanelSortingValues } from '@/app/frame/analytics/model/vocabulary';

export interface WineQuery {
  filter?: Record<string, unknown>;
  sort?: { sortBy?: string; sortType?: string };
}

type Span = { from?: number | null; to?: number | null };

/**
 * Drops spans without bounds and leaves an absent bound blank: [{ from: 5, to: 10 }, { from: 3 },
 * {}] becomes "5-10,3-".
 */
const spansText = (spans: readonly Span[]) =>
  spans
    .filter(({ from = null, to = null }) => from !== null || to !== null)
    .map(({ from, to }) => [from, to].join('-'))
    .join(',');

function valueText(value: unknown) {
  if (Array.isArray(value)) return typeof value[0] === 'string' ? value.join(',') : spansText(value);
  return typeof value === 'object' && value ? Object.values(value).join('-') : String(value);
}

/** A wine search in the form that `mixpanelFilterAndSortingInteraction` expects. */
export function wineQueryReport({ filter = {}, sort }: WineQuery) {
  // Both lists come from this one array, so name and value share an index.
  const used = Object.entries(filter).filter(([, value]) => value);
  return {
    filterName: used.map(([name]) => name),
    filterValue: used.map(([, value]) => valueText(value)),
    sortingName: sort?.sortBy ?? MixpanelSortingNames.ORDER_BY,
    sortingValue: sort?.sortType ?? MixpanelSortingValues.ASCENDING,
  };
}
