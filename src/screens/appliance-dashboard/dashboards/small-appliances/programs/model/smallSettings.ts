import type { NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { numberOf, temperatureText, withUnit } from '@/app/core/units';
import type { CommandDefinition, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { commandValues } from '@/appliances/model/commandValues';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import { convertSecondsToMinutesAndSeconds } from '../../../ovens/model/cookDurations';
import { offerOf } from '@/appliances/model/offers';
import { getTitleCookingModeToaster } from '../../../ovens/toaster/model/toasterCard';
import { getOptionsByJugType, JugNumberMapping } from '../../model/jugs';

export type Values = Readonly<Record<string, string | undefined>>;

/** The appliance that the program belongs to. */
interface Owner {
  applianceType: string | undefined;
  jug?: string;
}

interface SettingRow {
  /** The name of the command's parameter. */
  name: string;
  title: string;
  icon: IconMonochromeName;
  text: (value: number, owner: Owner) => string;
  /** The values if the program only names its default. */
  usual?: (owner: Owner) => readonly number[];
  /** The unit of a number on a wheel. */
  unit?: (owner: Owner) => string;
}

const isBlender = ({ applianceType }: Owner) => applianceType === 'BL';
const level = (value: number) => translate('COOKING_OPTIONS.LEVEL', { level: value });

/** All settings of kettles, blenders and toaster ovens that can be changed, in order of display. */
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
    icon: 'icon.cool.smart-drink-assistance',
    text: (id, { jug }) => translate(getOptionsByJugType(jug).data.find((option) => option.id === id)?.value ?? ''),
    usual: ({ jug }) => getOptionsByJugType(jug).data.map(({ id }) => id),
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
    icon: 'icon.cook.toaster',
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
  /** Set for a value that is selected on a wheel. */
  range?: NumberRange;
  unit?: string;
}

function rangeOf(definition: ParameterDefinition | undefined): NumberRange | undefined {
  if (definition?.typology !== 'range') return undefined;
  const [min, max, step] = [definition.minimumValue, definition.maximumValue, definition.incrementValue].map(numberOf);
  return { min: min ?? 0, max: max ?? 0, step: step || 1 };
}

/** The settings of this program that can be changed before its start. */
export function settingsOf(program: CommandDefinition, values: Values, owner: Owner): ProgramSetting[] {
  return rows.flatMap(({ name, title, icon, text, usual, unit }) => {
    const definition = program.parameters?.[name];
    const offered = offerOf(definition);
    const offer = offered.length > 0 ? offered : (usual?.(owner) ?? []);
    const value = numberOf(values[name]);
    if (offer.length < 2 || value === undefined) return [];
    return {
      name,
      title: translate(title),
      icon,
      value,
      text: text(value, owner),
      choices: offer.map((choice) => ({ value: choice, label: text(choice, owner) })),
      // A wheel has numbers only, and no names.
      range: unit || text === level ? rangeOf(definition) : undefined,
      unit: unit?.(owner),
    };
  });
}

const told = new Set(['tempSel', 'speedLevel', 'prTime']);

/** The settings that distinguish programs, as short texts. */
export const factsOf = (values: Values, owner: Owner) =>
  rows.flatMap(({ name, icon, text }) => {
    const value = told.has(name) && numberOf(values[name]);
    return value
      ? [
          {
            name,
            icon,
            text: name === 'speedLevel' ? translate('SMALL_PROGRAM.SPEED_FACT', { value }) : text(value, owner),
          },
        ]
      : [];
  });

const hasUsual = new Set(rows.flatMap(({ name, usual }) => (usual ? name : [])));

function takes(name: string, definition: ParameterDefinition | undefined, value: string | undefined) {
  const offer = offerOf(definition);
  // Which of the usual values there are depends on the jug, which only the program's page knows.
  return offer.length > 0 ? offer.includes(numberOf(value) ?? Number.NaN) : !!definition && hasUsual.has(name);
}

/** The program's default values, overridden by those of an earlier start that are still valid. It starts at once. */
export function valuesOf(program: CommandDefinition, earlier: Values = {}): Record<string, string> {
  const choices = Object.fromEntries(
    Object.entries(earlier).filter(([name, value]) => takes(name, program.parameters?.[name], value)),
  );
  return commandValues(program.parameters, { choices: { ...choices, delayTime: null } });
}

/** The jugs that a blender's program supports, the default one first. */
export function jugsOf({ ancillaryParameters }: CommandDefinition) {
  const { fixedValue, defaultValue, enumValues = [] } = ancillaryParameters?.jugType ?? {};
  const codes = [fixedValue, defaultValue, ...enumValues].filter((code) => code !== undefined).map(String);
  return [...new Set(codes)].map((code) => JugNumberMapping[code]);
}

/** A program that doesn't name its jugs runs in each. */
export function fitsJug(program: CommandDefinition, jug: string) {
  const jugs = jugsOf(program);
  return jugs.length === 0 || jugs.some((name) => name === jug);
}

/** The reason why a program can't be run with the current jug. */
export function jugObstacle(program: CommandDefinition, reported: string | undefined) {
  const carried = JugNumberMapping[reported ?? ''];
  if (!carried || fitsJug(program, carried)) return undefined;
  return translate(carried === 'no_jug' ? 'SMALL_PROGRAM.NO_JUG' : 'SMALL_PROGRAM.WRONG_JUG');
}
