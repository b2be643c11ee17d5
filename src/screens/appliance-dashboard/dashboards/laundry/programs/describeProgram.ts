import { hoursAndMinutes } from '@/app/core/durations';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { specialProgramsDescription } from '@/appliances/model/phases/specialPrograms';
import { getTemperature } from '@/programs/engine/model/commands/getTemperature';
import { toProgramCommand } from '@/programs/engine/model/commands/toProgramCommand';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { isCheckUpCycle } from '../model/checkUpPrograms';
import { cycleFigures } from '../model/figures/cycleFigures';
import { hasDryTimeMMFunc } from '../model/figures/dryTimes';
import { toLaundryType } from '../model/laundryKinds';
import type { ProgramDescription } from './programCells';

type Owner = Pick<Appliance, 'applianceTypeName' | 'unitName' | 'series' | 'brand'>;

/** What the card of a command shows: a favourite's, an earlier one's, or that of the program that runs. */
export function describeProgram(
  source: CommandSource,
  { applianceTypeName, unitName, series, brand }: Owner,
  programs: ApplianceCommands['startProgram'],
): ProgramDescription {
  const { favouriteName, command } = toProgramCommand(source);
  const { programName, parameters } = command;
  const applianceType = toLaundryType(unitName ?? applianceTypeName);
  const program = programs?.[programName];
  const figures = program && cycleFigures(applianceType, program, parameters);
  const name = translate(checkTranslationAccuracy(programName) ? programName : 'LAUNDRY.OTHER_PROGRAM');
  const card = {
    cardId: programName,
    title: favouriteName || name,
    isFavorite: !!favouriteName,
    duration: figures?.minutes ? hoursAndMinutes(figures.minutes) : undefined,
  };

  const isDishCheck = applianceType === 'DW' && isCheckUpCycle(programName);
  const special = isDishCheck
    ? 'DW_CMD&CTRL.CHECK_UP_DESCRIPTION'
    : specialProgramsDescription[programName]?.description;
  if (special) return { ...card, textContent: translate(special) };

  const temp = getTemperature({ command }, program);
  return {
    ...card,
    textContent: favouriteName ? name : undefined,
    applianceType,
    series,
    hasDryTimeMM: hasDryTimeMMFunc(applianceType, brand),
    data: { ...parameters, temp, loadCapacity: figures?.loadCapacity },
    energyValue: String(figures?.energy ?? ''),
    waterEfficiency: applianceType === 'DW' ? String(figures?.water ?? '') : undefined,
  };
}
