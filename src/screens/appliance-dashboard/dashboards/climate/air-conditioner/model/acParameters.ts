/*
 * Describes each setting of a program in tables: the parameter that holds it, its icon, its text
 * keys, its picker and the kinds of unit that have it. The functions below the tables turn a
 * stored value into something to show: `mapMainParameter` finds the icon and text key, `valueText`
 * builds on it to give the finished text, and `choicesOf` gives the options that a program allows.
 * The air direction has no single value, so `directionText` handles it separately. Values are
 * compared as strings throughout.
 */
import type { Choice } from '@/_shared/blocks/choices/model/Choice';
import type { NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { NO_VALUE, withUnit } from '@/app/core/units';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import * as icons from '@/generated/icons/airConditioner';
import type { AdditionalEditableParameters, MainEditableParameters } from './acProgramEnums';
import { hasBlades, type AcUnit, type UnitKind } from './AcUnit';
import type { AcValues } from './AcValues';
import { bladePositionsOf } from './blades';
import { bladePositionTitle, flapPositionTitle } from './directions';

export interface Option {
  /**
   * The value as it is stored in the parameter, and what a selected value is matched against.
   */
  value: string;
  /** A text key, like all texts in these tables. */
  label: string;
  /**
   * Replaces the setting's own icon while this option is selected.
   */
  icon?: AnyIcon;
  explanation?: string;
}

/**
 * `type` decides which other fields exist, so code has to check it before it reads `options`,
 * `unit` or `range`.
 */
type Picker =
  /** `range` is the fallback if the program's definition has none. */
  | { type: 'wheel'; heading: string; measuredAs: 'tempIndoor' | 'humidityIndoor'; unit: string; range: NumberRange }
  | { type: 'choices'; heading: string; options: readonly Option[] }
  | { type: 'direction' };

interface MainParameter {
  parameter: string;
  title: string;
  icon: AnyIcon;
  picker: Picker;
  /** The kinds of unit that have it. */
  kinds: readonly UnitKind[];
}

const everyKind: readonly UnitKind[] = ['room', 'vux', 'duct', 'cassette'];

/**
 * Listed from slow to fast, with automatic last. The values run the other way: '3' is low and '1'
 * is high, so they can't be sorted or compared as speeds.
 */
const fanSpeeds: readonly Option[] = [
  { value: '3', label: 'AC.PROGRAM_CARD.WIND_SPEED_LOW' },
  { value: '2', label: 'AC.PROGRAM_CARD.WIND_SPEED_MID' },
  { value: '1', label: 'AC.PROGRAM_CARD.WIND_SPEED_HIGH' },
  { value: '5', label: 'AC.PROGRAM_CARD.WIND_SPEED_AUTO' },
];

/**
 * Each option has its own icon, which takes the place of the setting's icon. Value '0' is the one
 * that `acParameterCatalogue` treats as detection being off.
 */
const detections: readonly Option[] = [
  {
    value: '0',
    label: 'AC.PROGRAM_DETAIL.TOUCH_OFF',
    icon: icons.TouchOff,
    explanation: 'AC.PROGRAM_DETAIL.TOUCH_OFF_INFO',
  },
  {
    value: '1',
    label: 'AC.PROGRAM_DETAIL.AVOID_TOUCH',
    icon: icons.AvoidTouch,
    explanation: 'AC.PROGRAM_DETAIL.AVOID_TOUCH_INFO',
  },
  {
    value: '2',
    label: 'AC.PROGRAM_DETAIL.FOLLOW_TOUCH',
    icon: icons.FollowTouch,
    explanation: 'AC.PROGRAM_DETAIL.FOLLOW_TOUCH_INFO',
  },
];

/** The settings of a program: their icons, texts and pickers, in the order of display. */
export const mainParameters = {
  TEMPERATURE: {
    parameter: 'tempSel',
    title: 'AC.PROGRAM_DETAIL.TEMPERATURE',
    icon: icons.AcTemperature,
    picker: {
      type: 'wheel',
      heading: 'AC.PROGRAM_DETAIL.CURRENT_TEMPERATURE',
      measuredAs: 'tempIndoor',
      unit: '°C',
      range: { min: 16, max: 30, step: 1 },
    },
    kinds: everyKind,
  },
  FAN_SPEED: {
    parameter: 'windSpeed',
    title: 'AC.PROGRAM_DETAIL.FAN_SPEED',
    icon: icons.FanSvg,
    picker: { type: 'choices', heading: 'AC.PROGRAM_DETAIL.CHOOSE_FAN_SPEED', options: fanSpeeds },
    kinds: everyKind,
  },
  FAN_DIRECTION: {
    parameter: 'windDirectionVertical',
    title: 'AC.PROGRAM_DETAIL.FAN_DIRECTION',
    icon: icons.AcAirFlow,
    picker: { type: 'direction' },
    kinds: everyKind,
  },
  PRECISE_DEHUMIDIFICATION: {
    parameter: 'humiditySel',
    title: 'AC.PROGRAM_DETAIL.DEHUMIDIFICATION',
    icon: icons.Dehumidification,
    picker: {
      type: 'wheel',
      heading: 'AC.PROGRAM_DETAIL.CURRENT_HUMIDITY',
      measuredAs: 'humidityIndoor',
      unit: '%',
      range: { min: 30, max: 80, step: 5 },
    },
    kinds: ['room', 'vux'],
  },
  HUMAN_DETECTION: {
    parameter: 'humanSensingStatus',
    title: 'AC.PROGRAM_DETAIL.ECO_TRUNDA',
    icon: icons.FollowTouch,
    picker: { type: 'choices', heading: 'AC.PROGRAM_DETAIL.CHOOSE_ECO_TRUNDA', options: detections },
    kinds: ['room', 'duct'],
  },
} as const satisfies Record<MainEditableParameters, MainParameter>;

/**
 * Derives both text keys from `name`: 'ECO_MODE' gives `AC.PROGRAM_DETAIL.ECO_MODE` and
 * `AC.PROGRAM_DETAIL.ECO_MODE_DESCRIPTION`. A new mode therefore needs texts under both keys.
 */
const mode = (parameter: string, name: string, icon: AnyIcon) => ({
  parameter,
  title: `AC.PROGRAM_DETAIL.${name}`,
  description: `AC.PROGRAM_DETAIL.${name}_DESCRIPTION`,
  icon,
});

/** The same for the modes. Eco mode is an ancillary parameter. */
export const additionalParameters = {
  NIGHT_MODE: mode('silentSleepStatus', 'NIGHT_MODE', icons.Sleep),
  SILENT_MODE: mode('muteStatus', 'SILENT_MODE', icons.AcSilent),
  RAPID_MODE: mode('rapidMode', 'RAPID_MODE', icons.AcRapid),
  ECO_MODE: mode('ecoMode', 'ECO_MODE', icons.AcEco),
  PREVENT_HEATSTROKE: mode('preventHeatstrokeStatus', 'PREVENT_HEATSTROKE', icons.AcHeatstroke),
  ANTI_MILDEW: mode('mouldProofStatus', 'ANTI_MILDEW', icons.AcMildew),
  MANUAL_DEFROST: mode('manualDefrostingStatus', 'MANUAL_DEFROST', icons.AcDefrost),
} satisfies Record<AdditionalEditableParameters, unknown>;

/** A setting's icon, and its value as a text key if it has one. */
export function mapMainParameter(name: MainEditableParameters, { val = '' }: { val?: string; disabled?: boolean }) {
  const { picker, icon }: MainParameter = mainParameters[name];
  // Fan speed '2' gives the key for medium with the fan icon, as that option has no icon of its
  // own; detection '1' gives its own key and icon. A value that matches no option, or belongs to a
  // wheel such as '24', is returned unchanged.
  const option = picker.type === 'choices' ? picker.options.find(({ value }) => value === val) : undefined;
  return { val: option?.label ?? val, Svg: option?.icon ?? icon };
}

/** "24 °C", "Medium". */
export function valueText(name: MainEditableParameters, value: string | undefined) {
  const { picker } = mainParameters[name];
  // Catches undefined and the empty string. The string '0' passes, which matters because it is a
  // real choice for human detection.
  if (!value) return NO_VALUE;
  return picker.type === 'wheel' ? withUnit(value, picker.unit) : translate(mapMainParameter(name, { val: value }).val);
}

/** A short text for the air direction. */
export function directionText(values: AcValues, unit: AcUnit) {
  // Units without blades are described by their vertical flap alone.
  if (!hasBlades(unit)) return flapPositionTitle('VERTICAL', values.windDirectionVertical);
  // The set removes duplicates, so a second entry means that the blades differ. If all are at '3',
  // one entry is left and its title is shown; if one of them is at '4', the text says that they
  // are set one by one.
  const [position, another] = new Set(Object.values(bladePositionsOf(values, unit)));
  if (another !== undefined) return translate('AC.PROGRAM_DETAIL.BLADES_ONE_BY_ONE');
  return position === undefined ? NO_VALUE : bladePositionTitle(position);
}

/** Whether the program allows this value. */
export const isOffered = (definition: ParameterDefinition | undefined, value: string | number) =>
  definition?.enumValues?.some((offered) => String(offered) === String(value)) ?? true;

/**
 * Keeps the order of `options`, whatever the order in the definition. With `enumValues` of 1 and
 * 3, the fan speeds shrink to low and high. Without a definition or without `enumValues` every
 * option stays, but an empty `enumValues` leaves none.
 */
export const choicesOf = (options: readonly Option[], definition?: ParameterDefinition): Choice<string>[] =>
  options
    .filter(({ value }) => isOffered(definition, value))
    .map((option) => ({ ...option, label: translate(option.label) }));
