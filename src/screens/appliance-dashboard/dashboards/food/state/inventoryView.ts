import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { compareNames } from '@/app/core/languageTag';
import { plain } from '@/app/core/search';
import { spokenLanguage } from '@/app/core/translate';
import { isWcFreezer } from '@/appliances/model/isWcFreezer';
import { getIsUpright } from '@/appliances/state/applianceFacts';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getHasCabinetSettings } from '@/appliances/state/selectedCommand';
import { foodCategoryKey } from '@/services/model/records/foodCategories';
import type { FoodList, SmartInventoryPosition } from '@/services/model/records/foodRecords';
import { getInventory } from '../editor/model/getInventory';
import type { ListedItem } from '../model/arrangeItems';
import { chosenIn, offer, type InventoryFilters } from '../model/filters';
import { WIDGET } from '../model/inventoryKey';
import { getUprightCurrentZone } from '../model/inventoryTitles';
import { ELSEWHERE, FREEZER, FRIDGE, PANTRY, placeIdOf, placeOf, placesWith, type Place } from '../model/places';
import { getCurrentTempUpRightRef, isFreezer } from '../model/refrigeratorInventoryUtils';
import { shownName } from '../model/shownName';
import type { Kitchen } from '../shopping/model/groceries';
import { foodListsSlice } from './foodListsSlice';
import { smartInventorySlice } from './smartInventorySlice';

const { selectors } = smartInventorySlice;

/** The built-in places and the person's own. */
export const getPlaces = createSelector([selectors.getSmartInventoryCustomPositions], placesWith);

/** By id. The picker offers the refrigerator's categories, so the inventory may lack some of them. */
export const getCategoryNames = createSelector(
  [selectors.getSmartInventoryCategories, foodListsSlice.selectors.getFoodCategoryRefrigerator],
  (own, ofRefrigerator) => new Map([...ofRefrigerator, ...own].map(({ id, name }) => [String(id), name])),
);

/** An inventory's items, each with its place and its category. */
export const getListedItems = createSelector(
  [selectors.getSmartInventoryItems, getCategoryNames, getPlaces, () => spokenLanguage()],
  (items, names, places): ListedItem[] =>
    items.map((item) => {
      const category = names.get(String(item.idMacrocategoryCategory)) ?? foodCategoryKey('OTHER');
      const [name, categoryName] = [shownName(item.name), shownName(category)];
      return { item, place: placeOf(item, places), category, name, categoryName, plainName: plain(name) };
    }),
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

/** The positions from the service, or the built-in ones until they are loaded, followed by the person's own. */
export const getAllPositions = createSelector(
  [selectors.getSmartInventoryPositions, selectors.getSmartInventoryCustomPositions],
  (defaults, custom) => [...(defaults.length > 0 ? defaults : BUILT_IN), ...custom],
);

/** What a convertible cabinet is at present: the name of the fridge or the freezer. Undefined if that isn't known. */
const getPresentZone = (state: AppState, macAddress: string) =>
  macAddress !== WIDGET && getIsUpright(state)
    ? getUprightCurrentZone(getCurrentTempUpRightRef(appliancesSlice.selectors.getActiveAppliance(state)))
    : undefined;

/** The positions that this inventory's appliance has now. */
export const getOfferedPositions = createSelector(
  [getAllPositions, getPlaces, getKindOfStorage, getPresentZone],
  (all, places, kind, zone) =>
    all.filter((position) => {
      const place = placeOf({ preservationType: placeIdOf(position) }, places);
      const isOfCabinet = zone && (place === FRIDGE || place === FREEZER);
      return isOfCabinet ? place.name === zone : hasPlace[kind](place);
    }),
);

/** The default position of new food: the one that the list is filtered by, or else the first. */
export function getUsualPosition(state: AppState, macAddress: string) {
  const offered = getOfferedPositions(state, macAddress);
  const shown = chosenIn(selectors.getSmartInventoryFilters(state, macAddress).positions);
  return offered.find((position) => shown.has(placeIdOf(position))) ?? offered[0] ?? BUILT_IN[0]!;
}

export interface ListedPlace extends Place {
  type: FoodList['type'];
}

/** The places of this inventory's appliance, with the types that food lists have. */
export const getPlacesAsLists = createSelector([getOfferedPositions], (positions) =>
  positions.map((position): ListedPlace => ({
    id: placeIdOf(position),
    name: position.customName,
    type: position.preservationType as FoodList['type'],
  })),
);

/** What has to be known for proposing a place and a date for bought food. */
export const getKitchen = createSelector(
  [
    getPlacesAsLists,
    (state: AppState, macAddress: string) => foodListsSlice.selectors.getFoodListRefrigerator(state, macAddress),
    foodListsSlice.selectors.getFoodItemRefrigerator,
  ],
  (places, foodLists, catalogue): Kitchen => ({ places, foodLists, catalogue }),
);

export const getTakesOwnPlaces = (state: AppState, macAddress: string) =>
  getKindOfStorage(state, macAddress) !== 'cellar';

/** The tags from the service, and those of the current items. */
export const getKnownTags = createSelector(
  [selectors.getSmartInventoryTags, selectors.getSmartInventoryItems],
  (known, items) => [...new Set([...known.map(({ name }) => name), ...items.flatMap((item) => item.tags ?? [])])],
);

const optionsOf = (names: readonly string[]) =>
  [...new Set(names)].sort((a, b) => compareNames(shownName(a), shownName(b))).map((name) => ({ name }));

const getOptions = createSelector([getListedItems, getPlaces, getKindOfStorage], (listed, places, kind) => ({
  positions: places.filter(hasPlace[kind]),
  categories: optionsOf(listed.map(({ category }) => category)),
  tags: optionsOf(listed.flatMap(({ item }) => item.tags ?? [])),
}));

/**
 * The selected filters, with the options that exist now: the appliance's places, and the categories and tags of its
 * items.
 */
export const getSmartInventoryOrderAndFilters = createSelector(
  [selectors.getSmartInventoryFilters, getOptions],
  (stored, options): InventoryFilters => ({
    orders: stored.orders,
    positions: offer(options.positions, stored.positions),
    categories: offer(options.categories, stored.categories),
    tags: offer(options.tags, stored.tags),
  }),
);
