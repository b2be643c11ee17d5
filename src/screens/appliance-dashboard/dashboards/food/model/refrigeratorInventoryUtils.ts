/*
 * Tells kinds of refrigerator apart by series version, reads zone temperatures from the reported
 * parameters, and prepares food categories and card sections for display. The functions hold no
 * state and return new arrays instead of changing their input.
 */
import type { Appliance, ShadowParameters } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { isFRE } from '@/appliances/model/ApplianceType';
import { RefrigeratorSeriesVersion as version } from '@/appliances/model/series';
import { foodCategoryKey } from '@/services/model/records/foodCategories';
import type { FoodCategory } from '@/services/model/records/foodRecords';
import { InventoryListType, type RefrigeratorCommandType } from '../../refrigerators/model/RefrigeratorCommandType';

/**
 * Builds a test for a fixed set of versions. An undefined version gives false, so callers needn't
 * check it first.
 */
const isOneOf =
  (...versions: string[]) =>
  (seriesVersion?: string) =>
    seriesVersion !== undefined && versions.includes(seriesVersion);

const isFreezerLine = isOneOf(version.monodoorFreezer, version.monodoorFreezerPremium);

/** Takes a type of appliance or a series version. */
export const isFreezer = (typeOrVersion?: string) => isFRE(typeOrVersion) || isFreezerLine(typeOrVersion);
export const isREFTelvoza = isOneOf(version.telvoza2d);
export const isFrenchDoor = isOneOf(version.multidoorfd, version.multidoorfd83);

/**
 * Accepts numbers and text alike: 4 and "4" both give 4, while a missing value becomes the text
 * "undefined" and gives NaN.
 */
const degreesOf = (value?: string | number) => Number.parseFloat(String(value));

/** NaN until the cabinet has reported it. */
export const getCurrentTempUpRightRef = (appliance?: Pick<Appliance, 'lastShadow'>) =>
  degreesOf(appliance?.lastShadow?.parameters?.tempSelZ3?.parNewVal);

const WARMEST_SWITCH_ZONE = 5;

/** The type of food list for the switch zone, at the given or the currently set temperature. */
export function getSwitchZoneInventoryType(
  commands: ApplianceCommands | undefined,
  parameters: ShadowParameters | undefined,
  temperature?: number | string | null,
): InventoryListType {
  // A given 0 is used as it is; only null or undefined falls back to the set temperature.
  const degrees = degreesOf(temperature ?? parameters?.tempSelZ4?.parNewVal);
  const maximum = degreesOf(commands?.settings?.setParameters?.parameters?.tempSelZ4?.maximumValue);
  // With no reported maximum, 0 to 5 count as fridge, and -1 or 6 as freezer. Comparisons with NaN
  // are false, so an unknown temperature gives FREEZER too.
  const isFridge = degrees >= 0 && degrees <= (Number.isNaN(maximum) ? WARMEST_SWITCH_ZONE : maximum);
  return isFridge ? InventoryListType.FRIDGE : InventoryListType.FREEZER;
}

/**
 * Converted with foodCategoryKey, since the filter below compares these with the names of the
 * categories.
 */
const notInUprights = new Set(
  (['YOGURT', 'CHEESES', 'DAIRY_PRODUCT', 'PICKLES', 'OTHER', 'POULTRY', 'DRINKS'] as const).map(foodCategoryKey),
);

export const getFoodCategoryListUpright = (categories?: readonly FoodCategory[]) =>
  categories?.filter(({ name }) => !notInUprights.has(name));

/** Removes the rows of one type from the card of one zone. */
export const removeSectionFromZone = <Section extends { zone?: string; data: readonly { type: string }[] }>(
  zone: string | undefined,
  type: RefrigeratorCommandType,
  sections: readonly Section[],
): Section[] =>
  sections.map((section) =>
    section.zone === zone ? { ...section, data: section.data.filter((row) => row.type !== type) } : section,
  );
