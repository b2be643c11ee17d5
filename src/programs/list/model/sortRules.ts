/*
 * Orders the program list and offers the sort options that make sense for it. `sorted` compares
 * names by the rules of the language, and figures through `sortValueNameList`, with the name as
 * tie-breaker. It returns a new array and leaves the given one as it was.
 */
import { compareNames } from '@/app/core/languageTag';
import { translate } from '@/app/core/translate';
import type { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { Order, OrderType, type ProgramSort, type SortOption } from '../../model/ProgramFilters';
import type { ProgramListEntry } from '../../model/ProgramListEntry';
import { hasTemperatures } from './filterRules';

const { ASCENDING, DESCENDING } = Order;

/** Compares by number, in the given order. Equal or missing numbers are compared by name, from A to Z. */
export function sortValueNameList(valueA: unknown, valueB: unknown, nameA: string, nameB: string, order: Order) {
  // Text is converted, so "30" against 45 gives -15, turned to 15 when descending. If either value
  // isn't a number the result is NaN, which is falsy below, as 0 is.
  const lead = (Number(valueA) - Number(valueB)) * (order === ASCENDING ? 1 : -1);
  return Math.sign(lead) || (nameA > nameB ? 1 : -1);
}

/**
 * A favourite name that is missing or only blanks gives way to the program's title.
 */
export const shownTitle = ({ favouriteName, title }: ProgramListEntry) => favouriteName?.trim() || title;

const sortedBy = {
  DURATION: 'duration',
  LOAD_CAPACITY: 'loadCapacity',
  WATER_EFFICIENCY: 'waterEfficiency',
  ENERGY_EFFICIENCY: 'energyEfficiency',
  TEMPERATURE: 'temperature',
} as const;

/** Programs without a value go to the end in either order, as comparing them with others would be inconsistent. */
export function sorted<Entry extends ProgramListEntry>(
  list: readonly Entry[],
  { id, order = ASCENDING }: ProgramSort,
): Entry[] {
  // Without a sort the appliance's own order stays.
  if (!id) return [...list];
  if (id === OrderType.NAME)
    return [...list].sort((a, b) => compareNames(shownTitle(a), shownTitle(b)) * (order === ASCENDING ? 1 : -1));
  const field = sortedBy[id];
  // 1 for an entry without a usable number, else 0. The difference is compared first and ignores
  // the order, so these entries end up last. A dishwasher's "FULL" counts as missing too.
  const lacks = (entry: Entry) => Number(Number.isNaN(Number(entry[field])));
  return [...list].sort(
    (a, b) => lacks(a) - lacks(b) || sortValueNameList(a[field], b[field], shownTitle(a), shownTitle(b), order),
  );
}

export function getSortingList(washingType: WashingTypes | '' | undefined, hasWaterEfficiency: boolean): SortOption[] {
  // A figure for water brings the temperature rows along, whatever the washing type.
  const hasTemperature = hasTemperatures(washingType) || hasWaterEfficiency;
  // A row without the fourth value is offered unconditionally.
  const rows: [OrderType, Order, label: string, isOffered?: boolean][] = [
    ['NAME', ASCENDING, 'GLOBALS.FILTERS.NAME_ASC'],
    ['NAME', DESCENDING, 'GLOBALS.FILTERS.NAME_DES'],
    ['DURATION', DESCENDING, 'GLOBALS.FILTERS.DURATION_DES'],
    ['DURATION', ASCENDING, 'GLOBALS.FILTERS.DURATION_ASC'],
    ['LOAD_CAPACITY', DESCENDING, 'GLOBALS.FILTERS.LOAD_DES'],
    ['LOAD_CAPACITY', ASCENDING, 'GLOBALS.FILTERS.LOAD_ASC'],
    ['WATER_EFFICIENCY', DESCENDING, 'GLOBALS.FILTERS.WATER_EFFICENCY_DES', hasWaterEfficiency],
    ['ENERGY_EFFICIENCY', DESCENDING, 'GLOBALS.FILTERS.EFFICENCY_DES'],
    ['TEMPERATURE', DESCENDING, 'GLOBALS.FILTERS.TEMP_DES', hasTemperature],
    ['TEMPERATURE', ASCENDING, 'GLOBALS.FILTERS.TEMP_ASC', hasTemperature],
  ];
  return rows.flatMap(([id, order, label, isOffered = true]) =>
    isOffered ? [{ id, order, label: translate(label) }] : [],
  );
}
