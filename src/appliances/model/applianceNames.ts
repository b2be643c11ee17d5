import { translate } from '@/app/core/translate';
import type { Appliance } from './Appliance';
import { mapApplianceAttributes, type ApplianceCommands } from './ApplianceCommands';
import { ApplianceTypeDesc, nameKeys, type NameKeys } from './applianceNameKeys';
import { isAW, isLC } from './ApplianceType';
import { isDomesticWaterTank } from './isDomesticWaterTank';
import { RefrigeratorSeriesVersion } from './series';
import { getSeriesVersion, type SeriesSource } from './seriesVersion';

const find = (keys: NameKeys, name: string) => (Object.hasOwn(keys, name) ? keys[name] : undefined);

/** The text key of a type's name. */
export const mapApplianceIdToDesc = (type: string | null | undefined) => find(ApplianceTypeDesc, type ?? '') ?? 'N/A';

/** Some refrigerators go by another name than their type. */
const entryOfVersion: NameKeys = {
  [RefrigeratorSeriesVersion.multidoorBrik90kivra9]: 'PANTROVO',
  [RefrigeratorSeriesVersion.tirrovaneUpright]: 'FRE',
};

/** What a type is called, or the `entry` that the caller puts in its place. */
export function getApplianceName(type: string | null | undefined, source?: SeriesSource, entry?: string): string {
  if (!type) return 'appliance';
  const name = find(entryOfVersion, getSeriesVersion(source) ?? '') ?? entry ?? type;
  return translate(find(nameKeys, name) ?? '');
}

interface NamedBy {
  seriesVersion?: string;
  /** What the person calls a group of air conditioners. */
  groupName?: string;
  /** Which unit of a laundry centre is meant. */
  unitName?: Appliance['unitName'];
  /** The tank for hot water that belongs to a heat pump. */
  isHotWaterTank?: boolean;
}

/** The full default name of an appliance; an empty string for an unknown type. */
export function typeToFullTypeName(type: string | null | undefined, named: NamedBy = {}): string {
  const { seriesVersion, groupName, unitName, isHotWaterTank } = named;
  if (!type || !find(nameKeys, type)) return '';
  if (groupName) return groupName;
  const name = getApplianceName(isHotWaterTank ? 'WT' : type, { seriesVersion });
  return isLC(type) && unitName ? `${name}: ${getApplianceName(unitName)}` : name;
}

/**
 * What an appliance is called: by its owner, else by its type, else by its maker. A heat pump may only be known for a
 * tank by its programs.
 */
export function getApplianceLabel(appliance: Appliance | undefined, commands?: ApplianceCommands): string {
  if (!appliance) return '';
  const { nickName, applianceTypeName, seriesVersion, modelName, attributes } = appliance;
  if (nickName?.trim()) return nickName.trim();
  // Only heat pumps are looked at, as each status message asks for the name of every card.
  const isHotWaterTank =
    isAW(applianceTypeName) &&
    isDomesticWaterTank({ ...mapApplianceAttributes(commands?.applianceModel?.attributes), ...attributes });
  return (
    typeToFullTypeName(applianceTypeName, { seriesVersion, isHotWaterTank }) ||
    modelName ||
    translate('GLOBALS.GENERAL.APPLIANCE')
  );
}
