import { autodoseOptions, buildParameterOption, type ParameterOption } from '@/appliances/model/parameterOptions';
import { getCareTimeValue } from '../labels/optionLabels';
import { OFF_TEXT, ON_TEXT, valueText } from '../labels/textKeys';
import {
  dirtyLevels,
  dryerLevels,
  dryTimeValueMapping,
  eStrovaLevelValueMapping,
  steamLevels,
  tempLevels,
  windSpeedLevels,
} from '../labels/valueLabels';
import { entryAt, OFF, textsOf } from '../values';
import type { ParameterViews } from './ParameterView';

export const optionOf = (value: string, label: string, more?: Partial<ParameterOption>) =>
  buildParameterOption({ value, label, icon: null, description: null, isSelected: false, ...more });

type Labels = Readonly<Record<string, string>>;

const listOf = (labels: Labels, iconOf?: (value: string) => string) =>
  Object.entries(labels).map(([value, label]) => optionOf(value, label, { icon: iconOf?.(value) ?? null }));

const WASHERS = ['WM', 'WD'];
const ALL = [...WASHERS, 'TD', 'DW'];

const listFor =
  (types: readonly string[], ...list: Parameters<typeof listOf>) =>
  (type: string | undefined) =>
    types.includes(type ?? '') ? listOf(...list) : [];

const dirtIcon = (value: string) => `icon.wash.dirty-level-${['low', 'mid', 'high'][Number(value) - 1]}`;

export const NO_STAIN = { name: 'GLOBALS.GENERAL.NOT_SELECTED', value: 0, temp: 0, time: 0 };

export interface StainElement {
  /** A text key. */
  name: string;
  value: string | number;
  temp: number;
  /** The minutes that its treatment adds. */
  time: number;
}

export const stainOption = ({ name, value, temp, time }: StainElement) =>
  optionOf(String(value), name, { additionalInfo: { temp, time } });

const stainOptions = (stains: readonly StainElement[] = []) => [NO_STAIN, ...stains].map(stainOption);

const functions = { 41: valueText('FUNCTION_REFRESH'), 42: valueText('FUNCTION_STEAM'), 43: valueText('FUNCTION_DRY') };

/** The places on a cabinet's panel that hold several programs, and the codes of those. */
const functionsAt: Readonly<Record<string, readonly (keyof typeof functions)[] | undefined>> = {
  2: [41, 42, 43],
  3: [41, 43],
};

/** The programs that share a place with this one; none where it has its place to itself. */
function programFunctionOptions(prPosition: string | null | undefined, prCode: string | null | undefined) {
  const options = (functionsAt[prPosition ?? ''] ?? []).map((code) =>
    optionOf(String(code), functions[code], { isSelected: String(code) === prCode }),
  );
  return options.some(({ isSelected }) => isSelected) ? options : [];
}

/** `times` holds a cabinet's minutes by the program's position and code ("2-41"), number of garments and time level. */
function careTimeOptions(times: unknown, records: ParameterViews, garments = records.clothesNumSet?.value) {
  const levels = entryAt(times, `${records.prPosition?.value}-${records.prCode?.value}`, garments);
  return Object.entries(textsOf(levels)).map(([level, minutes]) =>
    optionOf(level, getCareTimeValue(minutes), {
      isSelected: level === records.timeLevelSet?.value,
      additionalInfo: { minutes },
    }),
  );
}

const steamLevelOptions = listFor(ALL, steamLevels, () => 'icon.cross.filter');
const dryingOptions = listFor(WASHERS, { 0: OFF_TEXT, 1: ON_TEXT }, () => 'icon.wash.dry');
const dryTimeOptions = () => listOf(textsOf(dryTimeValueMapping));
const dryLevelOptions = () => listOf(dryerLevels);
const tempLevelOptions = listFor(ALL, tempLevels);
const dirtyLevelOptions = listFor(ALL, dirtyLevels, dirtIcon);
const windSpeedLevelOptions = listFor(ALL, windSpeedLevels);
const eStrovaOptions = listFor(ALL, eStrovaLevelValueMapping);
const extraRinseOptions = listFor(WASHERS, { 0: OFF, 1: ON_TEXT });

/** The choices of parameters whose values have names. Each call gives a list of its own. */
export const parameterOptions = {
  steamLevel: steamLevelOptions,
  drying: dryingOptions,
  dryTime: dryTimeOptions,
  dryLevel: dryLevelOptions,
  tempLevel: tempLevelOptions,
  dirtyLevel: dirtyLevelOptions,
  stain: stainOptions,
  windSpeedLevel: windSpeedLevelOptions,
  eStrova: eStrovaOptions,
  programFunction: programFunctionOptions,
  careTime: careTimeOptions,
  extraRinse: extraRinseOptions,
  autodoseOptions,
};

/** The time level of a cabinet's program that has one time only. */
export const FIXED_CARE_TIME = '9';
