/*
 * Turns a command into the plain data that a program card shows. The source is first brought into
 * one form, then its program is looked up among those of the appliance to get the duration, load
 * and efficiency. A special program returns early with only a text, and the others go on to
 * collect their parameters for `programCells`.
 */
import { hoursAndMinutes } from '@/app/core/durations';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { specialProgramKeys, specialProgramsDescription } from '@/appliances/model/phases/specialPrograms';
import { getTemperature } from '@/programs/engine/model/commands/getTemperature';
import { toProgramCommand } from '@/programs/engine/model/commands/toProgramCommand';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { withChosenDrying } from '@/programs/engine/model/tresk/drying';
import { firstGiven } from '@/programs/engine/model/values';
import { isCheckUpCycle } from '../model/checkUpPrograms';
import { cycleFigures } from '../model/figures/cycleFigures';
import { hasDryTimeMMFunc } from '../model/figures/dryTimes';
import { toLaundryType } from '../model/laundryKinds';
import type { ProgramDescription } from './programCells';

type Owner = Pick<Appliance, 'applianceTypeName' | 'unitName' | 'series' | 'brand'>;

/** The card's props for a command: a favourite, a recent one, or the running program. */
export function describeProgram(
  source: CommandSource,
  { applianceTypeName, unitName, series, brand }: Owner,
  programs: ApplianceCommands['startProgram'],
): ProgramDescription {
  const { favouriteName, command } = toProgramCommand(source);
  const { programName, ancillaryParameters } = command;
  // Both the figures and the displayed data use these parameters, so the duration on the card
  // belongs to the drying that it shows.
  const parameters = withChosenDrying(command.parameters);
  // The unit's name goes before the appliance's type, so in a laundry centre the card follows the
  // washer or dryer concerned.
  const applianceType = toLaundryType(unitName ?? applianceTypeName);
  // If the programs aren't loaded or lack this one, there are no figures: the card then has no
  // duration, and its efficiency cells are left out.
  const program = programs?.[programName];
  const figures = program && cycleFigures(applianceType, program, parameters);
  // A program without a translation gets a general name, so its raw key isn't displayed.
  const name = translate(checkTranslationAccuracy(programName) ? programName : 'LAUNDRY.OTHER_PROGRAM');
  const card = {
    cardId: programName,
    title: favouriteName || name,
    isFavorite: !!favouriteName,
    duration: figures?.minutes ? hoursAndMinutes(figures.minutes) : undefined,
  };

  // The check-up text applies to dishwashers only and goes before the general table of special
  // programs.
  const isDishCheck = applianceType === 'DW' && isCheckUpCycle(programName);
  const special = isDishCheck
    ? 'DW_CMD&CTRL.CHECK_UP_DESCRIPTION'
    : specialProgramsDescription[programName]?.description;
  // Without `data`, `programCells` makes no cells for the parameters.
  if (special) return { ...card, textContent: translate(special) };

  const temp = getTemperature({ command }, program);
  // The fabrics to refresh are an ancillary parameter, so they have to be added.
  const refreshed = programName === specialProgramKeys.E_STROVA && {
    dryLevel: firstGiven(ancillaryParameters.dryLevel),
  };
  // In `data`, later entries win: `temp` replaces the raw parameter, and `refreshed` the drying
  // level. The program's name goes below the title only for a favourite, as otherwise it is the
  // title itself.
  return {
    ...card,
    textContent: favouriteName ? name : undefined,
    applianceType,
    series,
    hasDryTimeMM: hasDryTimeMMFunc(applianceType, brand),
    data: { ...parameters, ...refreshed, temp, loadCapacity: figures?.loadCapacity },
    energyValue: String(figures?.energy ?? ''),
    waterEfficiency: applianceType === 'DW' ? String(figures?.water ?? '') : undefined,
  };
}
