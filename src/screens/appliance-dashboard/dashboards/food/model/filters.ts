/**
 * Models the inventory's filters and sort order as groups of options that carry their own
 * `selected` flag. `offer` builds a group from what is available now and takes over the previous
 * selection, while `chosenIn` and `orderOf` read the choices back for filtering and sorting.
 * Options are recognised by the same key in both directions. Nothing here changes a group in
 * place; each function returns a new one.
 */
export const SmartInventoryWidgetFilters = {
  ORDERS: 'orders',
  POSITIONS: 'positions',
  CATEGORIES: 'categories',
  TAGS: 'tags',
} as const;
export type FilterId = (typeof SmartInventoryWidgetFilters)[keyof typeof SmartInventoryWidgetFilters];

export interface FilterOption {
  /** A text key, or text that the person has typed. */
  name: string;
  /** The id of a place or a category, so that it stays selected after it was renamed. */
  id?: string;
  selected: boolean;
}

export type InventoryFilters = Readonly<Record<FilterId, readonly FilterOption[]>>;

const filterNames: Record<FilterId, string> = {
  orders: 'REF.INVENTORY.FILTER.ORDERS',
  positions: 'REF.INVENTORY.FILTER.POSITIONS',
  categories: 'REF.INVENTORY.FILTER.CATEGORIES',
  tags: 'REF.INVENTORY.FILTER.TAGS',
};
export const getFilterName = (id: FilterId) => filterNames[id];

/** Orders without a direction can't be reversed. */
const orders = [
  { name: 'REF.INVENTORY.RECENTLY_ADDED', field: 'recentlyAdded', direction: undefined },
  { name: 'REF.INVENTORY.ALPHABETIC_A_TO_Z', field: 'name', direction: 'asc' },
  { name: 'REF.INVENTORY.ALPHABETIC_Z_TO_A', field: 'name', direction: 'desc' },
  { name: 'REF.INVENTORY.EXPIRATION_CLOSER', field: 'expirationDate', direction: 'asc' },
  { name: 'REF.INVENTORY.EXPIRATION_FURTHER', field: 'expirationDate', direction: 'desc' },
  { name: 'REF.INVENTORY.BY_CATEGORY', field: 'category', direction: undefined },
] as const;
export type Order = (typeof orders)[number];

/**
 * Any direction but 'asc' counts as descending: `getOrders('name')` selects Z to A. Orders without
 * a direction of their own ignore it. An unknown field selects nothing.
 */
export const getOrders = (orderBy?: string, direction?: string): FilterOption[] =>
  orders.map(({ name, field, direction: own }) => ({
    name,
    selected: field === orderBy && (!own || (own === 'asc') === (direction === 'asc')),
  }));

/**
 * Falls back to recently added if no order is selected. Should several be, the first in `orders`
 * wins, not the first in the filters.
 */
export const orderOf = (filters: InventoryFilters): Order =>
  orders.find(({ name }) => filters.orders.some((option) => option.selected && option.name === name)) ?? orders[0];

export const NO_FILTERS: InventoryFilters = {
  orders: getOrders('recentlyAdded'),
  positions: [],
  categories: [],
  tags: [],
};

/**
 * For places this has to equal the place's `id`, for categories the item's category and for tags
 * the tag itself, since `matching` looks those up among the chosen keys.
 */
export const keyOfOption = ({ id, name }: Omit<FilterOption, 'selected'>) => id ?? name;

export const chosenIn = (options: readonly FilterOption[]) =>
  new Set(options.filter(({ selected }) => selected).map(keyOfOption));

/** The selected options of all groups. */
export const choicesOf = (filters: InventoryFilters) => [...chosenIn(Object.values(filters).flat())];

/** The available options, with the previous selection applied. */
export function offer(options: readonly Omit<FilterOption, 'selected'>[], before: readonly FilterOption[] = []) {
  // A choice that is no longer among the options is dropped. Without `before` nothing is selected,
  // which is how `withoutChoices` clears a group.
  const chosen = chosenIn(before);
  return options.map(({ id, name }): FilterOption => ({ id, name, selected: chosen.has(keyOfOption({ id, name })) }));
}

/** Resets all filters and the order. */
export const withoutChoices = ({ positions, categories, tags }: InventoryFilters): InventoryFilters => ({
  orders: NO_FILTERS.orders,
  positions: offer(positions),
  categories: offer(categories),
  tags: offer(tags),
});
