import type { NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { numberOf, temperatureText, withUnit } from '@/app/core/units';
import type { CommandDefinition, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { commandValues } from '@/appliances/model/commandValues';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import { convertSecondsToMinutesAndSeconds } from '../../../ovens/model/cookDurations';
import { offerOf } from '../../../ovens/options/model/offers';
import { getTitleCookingModeToaster } from '../../../ovens/toaster/model/toasterCard';
import { getOptionsByJugType, JugNumberMapping } from '../../model/jugs';

export type Values = Readonly<Record<string, string | undefined>>;

/** Whose program it is. */
interface Owner {
  applianceType: string | undefined;
  jug?: string;
}

interface SettingRow {
  /** The parameter that carries it. */
  name: string;
  title: string;
  icon: IconMonochromeName;
  text: (value: number, owner: Owner) => string;
  /** Of a number on a wheel. */
  unit?: (owner: Owner) => string;
}

const isBlender = ({ applianceType }: Owner) => applianceType === 'BL';
const level = (value: number) => translate('COOKING_OPTIONS.LEVEL', { level: value });

/** All that the programs of kettles, blenders and toaster ovens leave to the person, in the order of their rows. */
const rows: readonly SettingRow[] = [
  {
    name: 'cookingMode',
    title: 'SMALL_PROGRAM.MODE',
    icon: 'icon.cross.settings',
    text: (mode) => translate(getTitleCookingModeToaster(mode)),
  },
  {
    name: 'tempSel',
    title: 'OV.PROGRAM_DETAIL.PROGRAM_TEMPERATURE',
    icon: 'icon.cross.temperature',
    text: (value) => temperatureText(value),
    unit: () => '°C',
  },
  { name: 'speedLevel', title: 'SMALL_PROGRAM.SPEED', icon: 'icon.cross.turbo', text: level },
  {
    name: 'texture',
    title: 'SMALL_PROGRAM.TEXTURE',
    icon: 'icon.cross.filter',
    text: (id, { jug }) => translate(getOptionsByJugType(jug).data.find((option) => option.id === id)?.value ?? ''),
  },
  {
    name: 'prTime',
    title: 'OV.PROGRAM_DETAIL.PROGRAM_DURATION',
    icon: 'icon.cross.time',
    text: (time, owner) => (isBlender(owner) ? convertSecondsToMinutesAndSeconds(time) : hoursAndMinutes(time)),
    unit: (owner) => (isBlender(owner) ? 's' : 'min'),
  },
  {
    name: 'keepWarmTime',
    title: 'SMALL_PROGRAM.KEEP_WARM',
    icon: 'icon.cross.schedule',
    text: (minutes) => (minutes > 0 ? hoursAndMinutes(minutes) : translate('GLOBALS.GENERAL.OFF')),
    unit: () => 'min',
  },
  { name: 'shadeLevel', title: 'SMALL_PROGRAM.SHADE', icon: 'icon.cross.sun', text: level },
  {
    name: 'breadSize',
    title: 'SMALL_PROGRAM.BREAD',
    icon: 'icon.cross.diamond',
    text: (size) => translate(`SMALL_PROGRAM.BREAD_SIZE.${size}`),
  },
  {
    name: 'freshnessLevel',
    title: 'SMALL_PROGRAM.FRESHNESS',
    icon: 'icon.cross.eco',
    text: (freshness) => translate(`SMALL_PROGRAM.FRESHNESS_LEVEL.${freshness}`),
  },
  {
    name: 'weight',
    title: 'COOKING_OPTIONS.WEIGHT',
    icon: 'icon.cross.weight',
    text: (grams) => withUnit(grams, 'g'),
    unit: () => 'g',
  },
];

export interface ProgramSetting extends Pick<SettingRow, 'name' | 'title' | 'icon'> {
  value: number;
  text: string;
  choices: readonly { value: number; label: string }[];
  /** For what is chosen on a wheel. */
  range?: NumberRange;
  unit?: string;
}

function rangeOf(definition: ParameterDefinition | undefined): NumberRange | undefined {
  if (definition?.typology !== 'range') return undefined;
  const [min, max, step] = [definition.minimumValue, definition.maximumValue, definition.incrementValue].map(numberOf);
  return { min: min ?? 0, max: max ?? 0, step: step || 1 };
}

/** What can be changed before this program starts. */
export function settingsOf(program: CommandDefinition, values: Values, owner: Owner): ProgramSetting[] {
  return rows.flatMap(({ name, title, icon, text, unit }) => {
    const definition = program.parameters?.[name];
    const offer = offerOf(definition);
    const value = numberOf(values[name]);
    if (offer.length < 2 || value === undefined) return [];
    return {
      name,
      title: translate(title),
      icon,
      value,
      text: text(value, owner),
      choices: offer.map((offered) => ({ value: offered, label: text(offered, owner) })),
      range: rangeOf(definition),
      unit: unit?.(owner),
    };
  });
}

const told = new Set(['tempSel', 'speedLevel', 'prTime']);

/** The settings by which programs are told apart, in a few words. */
export const factsOf = (values: Values, owner: Owner) =>
  rows.flatMap(({ name, icon, text }) => {
    const value = told.has(name) && numberOf(values[name]);
    return value
      ? [{ icon, text: name === 'speedLevel' ? translate('SMALL_PROGRAM.SPEED_FACT', { value }) : text(value, owner) }]
      : [];
  });

const takes = (definition: ParameterDefinition | undefined, value: string | undefined) =>
  offerOf(definition).includes(numberOf(value) ?? Number.NaN);

/** The program's values, with those of an earlier start that it still takes. */
export function valuesOf(program: CommandDefinition, earlier: Values = {}): Record<string, string> {
  const choices = Object.fromEntries(
    Object.entries(earlier).filter(([name, value]) => takes(program.parameters?.[name], value)),
  );
  return commandValues(program.parameters, { choices });
}

/** The jugs in which a blender's program runs, the usual one first. */
export function jugsOf({ ancillaryParameters }: CommandDefinition) {
  const { fixedValue, defaultValue, enumValues = [] } = ancillaryParameters?.jugType ?? {};
  const codes = [fixedValue, defaultValue, ...enumValues].filter((code) => code !== undefined).map(String);
  return [...new Set(codes)].map((code) => JugNumberMapping[code]);
}

/** Why a program can't run in the jug that the blender carries. */
export function jugObstacle(program: CommandDefinition, reported: string | undefined) {
  const jugs = jugsOf(program);
  const carried = JugNumberMapping[reported ?? ''];
  if (!carried || jugs.length === 0 || jugs.includes(carried)) return undefined;
  return translate(carried === 'no_jug' ? 'SMALL_PROGRAM.NO_JUG' : 'SMALL_PROGRAM.WRONG_JUG');
}
