import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { spokenLanguage } from '@/app/core/translate';
import { isWcFreezer } from '@/appliances/model/isWcFreezer';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getHasCabinetSettings } from '@/appliances/state/selectedCommand';
import { foodCategoryKey } from '@/services/model/records/foodCategories';
import type { SmartInventoryPosition } from '@/services/model/records/foodRecords';
import { getInventory } from '../editor/model/getInventory';
import { plain, type ListedItem } from '../model/arrangeItems';
import { chosenIn, offer, type InventoryFilters } from '../model/filters';
import { WIDGET } from '../model/inventoryKey';
import { ELSEWHERE, FREEZER, FRIDGE, PANTRY, placeOf, placesWith, type Place } from '../model/places';
import { isFreezer } from '../model/refrigeratorInventoryUtils';
import { shownName } from '../model/shownName';
import { smartInventorySlice } from './smartInventorySlice';

const { selectors } = smartInventorySlice;

/** The built-in places and the person's own. */
export const getPlaces = createSelector([selectors.getSmartInventoryCustomPositions], placesWith);

/** An inventory's items, each with its place and its category. */
export const getListedItems = createSelector(
  [selectors.getSmartInventoryItems, selectors.getSmartInventoryCategories, getPlaces, () => spokenLanguage()],
  (items, categories, places): ListedItem[] => {
    const names = new Map(categories.map(({ id, name }) => [String(id), name]));
    return items.map((item) => {
      const category = names.get(String(item.idMacrocategoryCategory)) ?? foodCategoryKey('OTHER');
      const [plainName, plainCategory] = [plain(shownName(item.name)), plain(shownName(category))];
      return { item, place: placeOf(item, places), category, plainName, plainCategory };
    });
  },
);

/** Which places each kind of appliance has. */
const hasPlace = {
  any: () => true,
  cellar: (place: Place) => place === FREEZER || place === ELSEWHERE,
  cabinet: (place: Place) => place !== PANTRY,
  freezer: (place: Place) => place !== PANTRY && place !== FRIDGE,
};

function getKindOfStorage(state: AppState, macAddress: string): keyof typeof hasPlace {
  const appliance = macAddress === WIDGET ? undefined : appliancesSlice.selectors.getActiveAppliance(state);
  if (isWcFreezer(appliance)) return 'cellar';
  if (!isFreezer(appliance?.applianceTypeName)) return 'any';
  return getHasCabinetSettings(state) ? 'cabinet' : 'freezer';
}

const BUILT_IN = getInventory(false).map(({ id, name }): SmartInventoryPosition => ({
  id,
  type: 'default',
  customName: name,
  preservationType: id,
}));

/** The service's, or the built-in ones until it has answered; then the person's own. */
export const getAllPositions = createSelector(
  [selectors.getSmartInventoryPositions, selectors.getSmartInventoryCustomPositions],
  (defaults, custom) => [...(defaults.length > 0 ? defaults : BUILT_IN), ...custom],
);

/** Where food can be put in this inventory. */
export const getOfferedPositions = createSelector([getAllPositions, getPlaces, getKindOfStorage], (all, places, kind) =>
  all.filter(({ id }) => hasPlace[kind](placeOf({ preservationType: String(id) }, places))),
);

/** Where new food goes unless the person says otherwise: into the place that the list shows, or else into the first. */
export function getUsualPositionId(state: AppState, macAddress: string) {
  const offered = getOfferedPositions(state, macAddress);
  const shown = chosenIn(selectors.getSmartInventoryFilters(state, macAddress).positions);
  return (offered.find(({ id }) => shown.has(String(id))) ?? offered[0] ?? FRIDGE).id;
}

export const getTakesOwnPlaces = (state: AppState, macAddress: string) =>
  getKindOfStorage(state, macAddress) !== 'cellar';

/** The tags that the service knows, and those that have been given since. */
export const getKnownTags = createSelector(
  [selectors.getSmartInventoryTags, selectors.getSmartInventoryItems],
  (known, items) => [...new Set([...known.map(({ name }) => name), ...items.flatMap((item) => item.tags ?? [])])],
);

const optionsOf = (names: readonly string[]) =>
  [...new Set(names)].sort((a, b) => shownName(a).localeCompare(shownName(b))).map((name) => ({ name }));

const getOptions = createSelector([getListedItems, getPlaces, getKindOfStorage], (listed, places, kind) => ({
  positions: places.filter(hasPlace[kind]),
  categories: optionsOf(listed.map(({ category }) => category)),
  tags: optionsOf(listed.flatMap(({ item }) => item.tags ?? [])),
}));

/** What was chosen, among the places that the appliance has and the categories and tags of what lies in them. */
export const getSmartInventoryOrderAndFilters = createSelector(
  [selectors.getSmartInventoryFilters, getOptions],
  (stored, options): InventoryFilters => ({
    orders: stored.orders,
    positions: offer(options.positions, stored.positions),
    categories: offer(options.categories, stored.categories),
    tags: offer(options.tags, stored.tags),
  }),
);
