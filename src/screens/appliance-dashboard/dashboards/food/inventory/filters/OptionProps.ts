/*
 * Ties one option's control to its filter group and to the whole set of filters, which a change
 * replaces.
 */
import type { FilterId, FilterOption, InventoryFilters } from '../../model/filters';

export interface OptionProps {
  item: FilterOption;
  /** Its index in the group. */
  index: number;
  currentFilterId: FilterId;
  allFilters: InventoryFilters;
  setAllFilters: (filters: InventoryFilters) => void;
}
