/*
 * Works out the figures that a program's page shows as its expected result, from the command as
 * set and the computed cycle figures. All possible rows are laid out in a fixed order, with an
 * empty value where one doesn't apply. Rows with a value are then numbered by their place and the
 * rest dropped. Texts that the caller brings along take precedence over the computed duration and
 * temperature.
 */
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { isNC, isTD } from '@/appliances/model/ApplianceType';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { isCheckUpCycle } from '@/screens/appliance-dashboard/dashboards/laundry/model/checkUpPrograms';
import type { CycleFigures } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/cycleFigures';
import { formattedDuration } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/durationTexts';
import { getLoadCapacityWithKg } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/loadCapacity';
import type { GlyphName } from '@/media/icons/model/glyphs';
import { mainText } from '../../engine/model/labels/textKeys';
import type { CommandValues } from '../../engine/model/ProgramCommand';
import { firstGiven, isOn } from '../../engine/model/values';
import { resultText } from './detailText';
import { efficiencyText } from './getBottomSheetData';
import { isPetsProgram, isWashSteamProgram } from './programKinds';

const NOT_DEFINED = 'GLOBALS.GENERAL.NOT_DEFINED';

/**
 * Missing minutes become NaN, which fails the comparison, so undefined and 0 both mean no
 * duration.
 */
export const hasDuration = (minutes: number | undefined) => Number(minutes) >= 1;

/**
 * Always asks for some text: without a duration, the fallback key is translated instead of leaving
 * the value out.
 */
export const getDurationValue = (minutes: number | undefined, fallbackKey = NOT_DEFINED) =>
  hasDuration(minutes) ? formattedDuration(minutes, true) : translate(fallbackKey);

export interface Figure {
  key: number;
  title: string;
  icon: GlyphName;
  value: string;
}

interface Result {
  type: string;
  command: CommandValues;
  figures: CycleFigures;
  /** Texts to show instead of the computed figures. */
  told?: { duration?: string; temperature?: string };
  /** Shows only the duration. */
  hideOptions?: boolean;
}

/**
 * The key of the duration row, which is its place in `rows` counted from 1. Moving that row means
 * changing this number too.
 */
const DURATION = 2;

/** What a program will do, as far as it's known. */
export function resultFigures({ type, command, figures, told = {}, hideOptions }: Result): Figure[] {
  const { programName, parameters, ancillaryParameters } = command;
  const { programType } = ancillaryParameters;
  const isDryerCheckUp = isTD(type) && isCheckUpCycle(programName);
  // The program's own setting comes before the ancillary one, and a told temperature before both.
  const temperature = told.temperature ?? firstGiven(parameters.temp, ancillaryParameters.temp);
  // A drying program gets no temperature row, even where a temperature is set.
  const heatsWater = programType !== WashingTypes.DRY && isOn(temperature);
  const steams = isOn(parameters.steamLevel) || isWashSteamProgram(programType, programName);
  const special = translate(mainText('SPECIAL_FEATURES'));

  // A told temperature is joined to its unit as it stands, with a no-break space, while a set one
  // goes through `withUnit`. Steam and pets share a title, so only the key tells their rows apart.
  const rows: readonly (readonly [string, GlyphName, string | false | undefined])[] = [
    // A cabinet's load is counted in garments, which is one of its options.
    [resultText('LOAD_CAPABILITY'), 'vokra317-load', !isNC(type) && getLoadCapacityWithKg(figures.loadCapacity)],
    [resultText('CYCLE_DURATION'), 'clock', told.duration ?? getDurationValue(figures.minutes)],
    [
      translate(mainText('TEMPERATURE')),
      'vokra317-temp-on',
      heatsWater && (told.temperature ? `${temperature}\u00A0°C` : withUnit(temperature, '°C')),
    ],
    [resultText('ENERGY_EFFICIENCY'), 'energy-efficiency', !isDryerCheckUp && efficiencyText(figures.energy)],
    [resultText('WATER_EFFICIENCY'), 'water-efficiency', efficiencyText(figures.water)],
    [special, 'vokra317-steam-on', steams && translate(mainText('STEAM'))],
    [special, 'energy-efficiency', isPetsProgram(programName) && resultText('PETS')],
  ];
  // Keys are given before anything is filtered out. If the load is missing, the duration still has
  // key 2, and that is what `hideOptions` relies on.
  return rows
    .flatMap(([title, icon, value], index) => (value ? [{ key: index + 1, title, icon, value }] : []))
    .filter(({ key }) => !hideOptions || key === DURATION);
}
