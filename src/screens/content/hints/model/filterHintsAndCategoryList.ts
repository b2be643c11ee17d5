import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { isMW, isREF } from '@/appliances/model/ApplianceType';
import { Brand } from '@/appliances/model/Brand';
import { RefrigeratorSeriesVersion as version } from '@/appliances/model/series';
import type { Targeted } from '@/services/model/records/Hint';
import { HintsCategories } from './HintsCategories';
import { fitsContentsOnlyMicrowave, fitsMicrowave } from './microwaveHints';
import { fitsRefrigerator } from './refrigeratorHints';

type Entry = Partial<Targeted> & { code?: string; title?: string; body?: string };
type Owned = Pick<Appliance, 'brand' | 'series' | 'seriesVersion' | 'connectivity'>;

const technology = (name: string) => ['HINTS', 'TECHNOLOGIES', name].join('.');

/** The texts about technologies that a line of refrigerators is built without. */
const notInKivra3bis = [
  'ANTIOXIDANT_TITLE',
  'DAYLIGHT_TITLE',
  'DRAWER_TITLE',
  'FRESHER_PAD_DESCRIPTION',
  'AIR_SURROUND_DESCRIPTION',
  'HUMIDITY_DESCRIPTION',
].map(technology);
const notInTitanium2 = [
  'DAYLIGHT',
  'DRAWER',
  'T_KVX',
  'UV_KVX',
  'AUTO_ICE',
  'FRESHER_SENSOR',
  'SWITCH_ZONE',
  'TAR_NIX',
].map((name) => technology(`${name}_TITLE`));

/** False for an empty list. If it's a string instead of an array, it only has to contain the value. */
const excludes = (list: readonly string[] | string | undefined, value: unknown) =>
  !!list?.length && !(typeof value === 'string' && list.includes(value));

/** Unlike above, an empty list excludes every appliance. */
const isForOtherVersions = ({ seriesVersion }: Entry, appliance: Owned) =>
  !!seriesVersion && !seriesVersion.some((each) => each.toLowerCase() === appliance.seriesVersion?.toLowerCase());

export function isForAllAppliance({ brand, series, seriesVersion }: Entry = {}) {
  const brands = brand ? [brand].flat() : [];
  const isForAllBrands = brands.length === 0 || (brands.length === 1 && brands[0]?.toLowerCase() === Brand.all);
  return isForAllBrands && !series?.length && !seriesVersion?.length;
}

/** Whether the entry is to be hidden, as the cloud has another version of it for this appliance, or none. */
export function areDuplicates(entry: Entry, appliance: Owned) {
  const { applianceType, title = '', body = '' } = entry;
  // What a hint doesn't have may be null.
  const code = entry.code ?? '';
  const hasFormPerLine = code.includes(HintsCategories.MAINTENANCE) || code.includes(HintsCategories.MASTER_OF_ICE);
  return (
    (isREF(applianceType) && hasFormPerLine && entry.seriesVersion === null) ||
    isForOtherVersions(entry, appliance) ||
    (appliance.seriesVersion === version.velmora2d60kivra3bis &&
      [title, body].some((key) => notInKivra3bis.includes(key)))
  );
}

function fits(entry: Entry, appliance: Owned) {
  if (isForAllAppliance(entry)) return true;
  const connections = entry.connectivity?.map((each) => each.trim());
  const isForOthers =
    areDuplicates(entry, appliance) ||
    (excludes(entry.brand, appliance.brand) && excludes(entry.brand, Brand.all)) ||
    excludes(connections, appliance.connectivity) ||
    excludes(entry.series, appliance.series);
  if (isForOthers) return false;

  const { applianceType, code, title = '' } = entry;
  if (isMW(applianceType))
    return (isContentsOnly(appliance) ? fitsContentsOnlyMicrowave : fitsMicrowave)(code, appliance.brand);
  if (isREF(applianceType)) return fitsRefrigerator(code, appliance);
  if (code === HintsCategories.MAINTENANCE_RVC) return false;
  return !(appliance.seriesVersion === version.velmora2dTitanium2 && notInTitanium2.includes(title));
}

/** The hints or categories that an appliance shows. With a list of codes, these alone decide. */
export const filterHintsAndCategoryList = <Given extends Entry>(
  list: readonly Given[] | undefined,
  appliance: Owned = {},
  codes?: readonly string[],
) => list?.filter((entry) => (codes ? codes.some((code) => code === entry.code) : fits(entry, appliance)));
