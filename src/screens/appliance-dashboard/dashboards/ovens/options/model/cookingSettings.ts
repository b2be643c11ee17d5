import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { NO_VALUE, numberOf, temperatureText, withUnit } from '@/app/core/units';
import type { CommandDefinition, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import type { Values } from '@/programs/engine/model/ProgramCommand';
import { convertSecondsToMinutesAndSeconds } from '../../model/cookDurations';
import { longestWithProbe } from '../../model/ovenMinutes';
import { LOWEST_TEMPERATURE, USUAL_CORE, type Contents } from '../../model/vocabulary';
import { convertMinutesToHHMM } from './convertMinutesToHHMM';
import { nearestIn, offerOf, upTo, type Offer } from '@/appliances/model/offers';

/** What limits a program's settings. */
export interface Bounds {
  program: CommandDefinition | undefined;
  /** Microwaves use seconds, ovens minutes. */
  isMWProgram?: boolean;
  /** The highest temperature, if it's lower than the program's own. 0 means no limit. */
  maxTemperatureFromProgramRules?: number;
  /** The allowed core temperatures while the probe is connected. They override the program's own. */
  probeInfoProgramRules?: ParameterDefinition;
}

export type Setting = Exclude<Contents, 'PROGRAM' | 'TYPE_PROGRAMS' | 'NOTE'>;

interface SettingRow {
  /** The name of the command's parameter. */
  field: string;
  title: string;
  text: (value: number, bounds: Bounds) => string;
  /** Limits or extends the values in the program's definition. */
  offer?: (own: Offer, bounds: Bounds) => Offer;
  /** The initial value of the picker if nothing is selected. */
  usual?: number;
}

/** The lowest core temperature that can be selected, even if the program allows less. */
const LOWEST_CORE = 30;

const temperature: SettingRow = {
  field: 'tempSel',
  title: 'OV.PROGRAM_DETAIL.PROGRAM_TEMPERATURE',
  text: (value) => temperatureText(value),
  offer: (own, bounds) => upTo(own, bounds.maxTemperatureFromProgramRules),
};

const probeTarget: SettingRow = {
  field: 'tempSelEmployedProbe1',
  title: 'COOKING_OPTIONS.CORE_TEMPERATURE',
  text: (value) => temperatureText(value),
  offer: (own, { probeInfoProgramRules: rule }) => (rule ? offerOf(rule) : own).filter((value) => value >= LOWEST_CORE),
  usual: USUAL_CORE,
};

/** All settings of ovens and microwaves. Rows, drawers and commands are generated from this table. */
export const cookingSettings: Record<Setting, SettingRow> = {
  TEMPERATURE: temperature,
  PROGRAM_TEMPERATURE: temperature,
  TEMP_GRILL_LEVEL: {
    field: 'tempSel',
    title: 'COOKING_OPTIONS.GRILL_LEVEL',
    text: (level) => translate('COOKING_OPTIONS.LEVEL', { level }),
  },
  WEIGHT: { field: 'weight', title: 'COOKING_OPTIONS.WEIGHT', text: (value) => withUnit(value, 'g') },
  POWER: { field: 'powerSel', title: 'COOKING_OPTIONS.POWER', text: (value) => withUnit(value, 'W') },
  DURATION: {
    field: 'prTime',
    title: 'OV.PROGRAM_DETAIL.PROGRAM_DURATION',
    text: (value, { isMWProgram }) =>
      (isMWProgram ? convertSecondsToMinutesAndSeconds(value) : convertMinutesToHHMM(value)) || NO_VALUE,
  },
  PREHEAT: {
    field: 'preheatStatus',
    title: 'COOKING_OPTIONS.PREHEAT',
    text: (value) => translate(value ? 'GLOBALS.GENERAL.ON' : 'GLOBALS.GENERAL.OFF'),
  },
  /** A target of 0 means that the program ends by time. */
  PROBE: {
    ...probeTarget,
    title: 'OV.PROGRAM_DETAIL.PROBE',
    text: (value) =>
      value ? `${translate('GLOBALS.GENERAL.ON')}, ${temperatureText(value)}` : translate('GLOBALS.GENERAL.OFF'),
  },
  TEMPERATURE_TARGET_PROBE: probeTarget,
};

export const isSetting = (content: Contents): content is Setting => content in cookingSettings;

export const definitionOf = (setting: Setting, { program }: Bounds) =>
  program?.parameters?.[cookingSettings[setting].field];

export function offerFor(setting: Setting, bounds: Bounds): Offer {
  const own = offerOf(definitionOf(setting, bounds));
  return cookingSettings[setting].offer?.(own, bounds) ?? own;
}

export const valueFor = (setting: Setting, values: Values) => numberOf(values[cookingSettings[setting].field]);

/** The picker's initial value, which is always one of the offered values. */
export function openingValue(setting: Setting, values: Values, bounds: Bounds) {
  const { usual } = cookingSettings[setting];
  const present = valueFor(setting, values);
  const proposed = numberOf(definitionOf(setting, bounds)?.defaultValue) || usual;
  const wanted = setting === 'PREHEAT' ? (present ?? proposed) : present || proposed;
  return nearestIn(offerFor(setting, bounds), wanted ?? 0);
}

export function settingText(setting: Setting, values: Values, bounds: Bounds) {
  const value = valueFor(setting, values);
  return value === undefined ? NO_VALUE : cookingSettings[setting].text(value, bounds);
}

/** With the probe, the time that the core may take instead of the program's. A microwave's includes a reserve already. */
export const untilDoneText = (values: Values, bounds: Bounds) =>
  translate('COOKING_DETAIL.AT_MOST', {
    time: bounds.isMWProgram
      ? settingText('DURATION', values, bounds)
      : hoursAndMinutes(longestWithProbe(offerFor('DURATION', bounds), valueFor('DURATION', values) ?? 0)),
  });

/** The settings that a program has, in the order of display. */
export function settingsOf(bounds: Bounds): Setting[] {
  const isGrill = offerOf(definitionOf('TEMPERATURE', bounds)).every((value) => value < LOWEST_TEMPERATURE);
  const all: Setting[] = bounds.isMWProgram
    ? [isGrill ? 'TEMP_GRILL_LEVEL' : 'TEMPERATURE', 'WEIGHT', 'POWER', 'DURATION']
    : ['TEMPERATURE', 'DURATION', 'PREHEAT'];
  return all.filter((setting) => offerOf(definitionOf(setting, bounds)).some((value) => value > 0));
}
