/*
 * Turns an option's value into the words, or the number with its unit, that the user reads. A
 * value is looked up in the tables of names first, then a remaining 0 or 1 of a switch reads as
 * off or on, and the rest is printed as a number. The tables hold text keys and are translated at
 * each call, so they can be built once on loading.
 */
import { hoursAndMinutes } from '@/app/core/durations';
import { getTranslatedText, translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { isTD } from '@/appliances/model/ApplianceType';
import { isKW63 } from '@/appliances/model/laundryTraits';
import { optionRows } from '../options/optionRows';
import { entryAt, firstGiven, isGiven, isOn } from '../values';
import { NO_DRYING_TEXT, OFF_TEXT, ON_TEXT, valueText } from './textKeys';
import {
  byOption,
  dirtyLevels,
  diverterLevels,
  dryTimeValueMapping,
  eStrovaLevelValueMapping,
  extendedLabelsTD,
  extendedLabelsTDkw63,
  extendedLabels4k1_4k7,
  soakLevels,
  steamLevels,
  tempLevelTDValueMapping,
  textureLabels,
  windSpeedLevels,
  type Labels,
} from './valueLabels';

type Value = string | number | null | undefined;

/** `textures` names the fabric behind each value, as the program's rules do. */
export const mapTextureValues = (value: Value, textures: unknown) =>
  translate(textureLabels[firstGiven(entryAt(textures, value))?.toUpperCase() ?? ''] ?? '');

/**
 * Missing values and text that isn't a number count as zero minutes.
 */
export const getCareTimeValue = (minutes: Value) => hoursAndMinutes(Number(minutes) || 0);

/** The unit after a number. Those that differ by language are text keys too. */
export const units: Labels = {
  temp: '°C',
  spinSpeed: 'rpm',
  dryTime: 'min',
  dryTimeMM: 'min',
  mainWashTime: 'min',
  duration: 'min',
  cycleTime: 'min',
  loadCapacity: 'kg',
  detergentPercent: '%',
  softenerPercent: '%',
};

/**
 * Later entries win where keys meet. The eStrova levels under dryLevel only add keys such as
 * "dryLevel-H3" and leave the numbered levels alone.
 */
const namedValues: Labels = {
  ...extendedLabelsTD,
  ...tempLevelTDValueMapping,
  ...byOption('eStrova', eStrovaLevelValueMapping),
  ...byOption('dryLevel', eStrovaLevelValueMapping),
  ...byOption('dirtyLevel', dirtyLevels),
  ...byOption('windSpeedLevel', windSpeedLevels),
  ...byOption('diverterLevel', diverterLevels),
  ...byOption('halfLoadPro', diverterLevels),
  ...byOption('tresk_SoakPrewashSelection', soakLevels),
  'temp-0': valueText('COLD'),
  'spinSpeed-0': valueText('NO_SPIN'),
  'dryTime-0': NO_DRYING_TEXT,
  'dryTimeMM-0': NO_DRYING_TEXT,
};
const steamLabels: Labels = steamLevels;

/** The text key of a value that is said in words and not as a number. */
export const nameOfValue = (id: string, value: Value, series?: string) =>
  (isKW63(series) ? extendedLabelsTDkw63[`${id}-${value}`] : undefined) ?? namedValues[`${id}-${value}`];

/**
 * Their 0 and 1 are amounts or codes: one rinse reads "1", not "On".
 */
const counted = new Set(['rinseIterations', 'clothesNumSet', 'timeLevelSet', 'stainType', 'texture', 'prCode']);
/**
 * An id that isn't in `optionRows` is no switch, so its 0 and 1 print as they are.
 */
const isSwitch = (id: string) => optionRows.some(({ key }) => key === id) && !counted.has(id) && !units[id];

interface ShownValue {
  applianceType?: string;
  /** The option's name. */
  label: string;
  value: Value;
  withUnit?: boolean;
  withSteamLevels?: boolean;
  /**
   * The drying time is already in minutes and must not go through the table of codes.
   */
  hasDryTimeMM?: boolean;
  isPlovendar?: boolean;
  isWD4k1_4k7?: boolean;
  series?: string;
}

/** An option's value in words. Empty for none. */
export function mapCommandValuesToLabels({ applianceType, label: id, value, ...shown }: ShownValue): string {
  if (!isGiven(value)) return '';
  if (id === 'steamLevel') {
    // With levels, 2 names its fabric; without them any value that is on just reads as steam. An
    // unknown level, such as 9, falls back to that word too.
    const level = shown.withSteamLevels || !isOn(value) ? steamLabels[value] : undefined;
    return translate(level ?? valueText('STEAM'));
  }
  const ofWasherDryer = shown.isWD4k1_4k7 ? extendedLabels4k1_4k7[`${id}-${value}`] : undefined;
  // The series counts for dryers only; other appliances keep the usual names.
  const name = ofWasherDryer ?? nameOfValue(id, value, isTD(applianceType) ? shown.series : undefined);
  if (name) return translate(name);
  if (isSwitch(id) && ['0', '1'].includes(String(value))) return translate(isOn(value) ? ON_TEXT : OFF_TEXT);
  // Code 2 becomes 90, and a value outside the table stays as it is.
  const number = id === 'dryTime' && !shown.hasDryTimeMM ? (dryTimeValueMapping[value] ?? value) : value;
  const unit = shown.withUnit && !(id === 'loadCapacity' && applianceType === 'DW') && units[id];
  // Text that isn't a number gets no unit, even if one is asked for.
  return unit && Number.isFinite(Number(number)) ? withUnit(number, getTranslatedText(unit)) : String(number);
}
