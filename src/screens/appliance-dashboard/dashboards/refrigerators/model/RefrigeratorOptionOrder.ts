/*
 * Defines the order in which modes are listed and removes those that a series doesn't have.
 */
import { RefrigeratorSeriesVersion } from '@/appliances/model/series';

export const RefrigeratorOptionOrder: readonly string[] = [
  'SUPER_COOL',
  'SUPER_FREEZE',
  'AUTO_SET',
  'QUICK_COOL',
  'ZERO_FRESH',
  'COOL_DRINK',
  'CHEESE',
  'FRUIT_AND_VEG',
  'ECO',
  'HOLIDAY',
  'CHILLER',
  'FISH_AND_MEAT',
  'SOFT_FROZEN',
  'SEA_FOOD',
  'KEEP_FRESH',
  'COLD_DRINKS',
  'TEA',
  'VEGETABLES',
  'MILK_AND_EGGS',
  'FRUITS',
  'NO_MODE_SELECTED',
  'SMART_MODE',
  'MODE_SELECTION',
];

/** For one series, these replace the usual modes of a variable room. */
const ofZizarezedud = new Set(['FISH_AND_MEAT', 'SMART_MODE']);
const notOfZizarezedud = new Set(['ZERO_FRESH', 'CHEESE', 'AUTO_SET']);

export function getFilteredRefrigeratorOptionOrder(seriesVersion: string | undefined) {
  // Each set is removed from the other side: this series loses three of the 23 options, while
  // others, and an undefined series, lose two. Filtering keeps the order and leaves the shared
  // list unchanged.
  const lacking = seriesVersion === RefrigeratorSeriesVersion.zizarezedud100 ? notOfZizarezedud : ofZizarezedud;
  return RefrigeratorOptionOrder.filter((option) => !lacking.has(option));
}
