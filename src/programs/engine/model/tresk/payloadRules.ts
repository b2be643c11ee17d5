import type { Appliance } from '@/appliances/model/Appliance';
import { isTD } from '@/appliances/model/ApplianceType';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { isPlovendar, isTD4k1 } from '@/appliances/model/laundryTraits';
import { updateCommandDrySteam, type OptionChoice } from '../commands/updateCommand';
import { ownValueOf, type Program } from '../definitions';
import type { ProgramCommand } from '../ProgramCommand';
import { isOn, OFF, without } from '../values';
import { activeDrying, activeDryTimeMMForTD, BY_TIME, hasDryLevelAllowedFunc } from './drying';
import { updateTreskProgramRulesParameters } from './programRules';

/** A program on a Tresk appliance of the platform VQP, which needs all its drying parameters stated. */
export interface TreskCycle {
  appliance: Appliance;
  program: Program;
  /** The program's duration. */
  minutes?: number;
}

const minutesText = ({ minutes = 0 }: TreskCycle) => String(minutes);
const choose = (selected: ProgramCommand, id: string, value: string) => updateCommandDrySteam(selected, { id, value });

/** The level with which a program dries when drying is added to it. */
export function allowedDryLevelOf({ parameters }: Program) {
  const level = ownValueOf(parameters.dryLevelAllowed);
  return isOn(level) ? level : undefined;
}

interface Entry {
  /** It was picked in the list of programs that only wash. */
  isOnlyWashing?: boolean;
  /** Its drying was chosen earlier, as in a favourite, and isn't to be changed. */
  keepsDrying?: boolean;
}

/** A program as it's first shown: with or without drying, depending on the list that it was picked from. */
export function enterTreskProgram(cycle: TreskCycle, base: ProgramCommand, { isOnlyWashing, keepsDrying }: Entry = {}) {
  const { dryTimeMM, steamLevel } = base.command.parameters;
  const isDryer = isTD(cycle.appliance.applianceTypeName);
  const allowed = allowedDryLevelOf(cycle.program);
  if (isDryer && !dryTimeMM && !isOn(steamLevel)) return activeDryTimeMMForTD(base, minutesText(cycle));
  if (!isOnlyWashing || keepsDrying) return base;
  const washes = !isDryer && ownValueOf(cycle.program.ancillaryParameters.programType) === WashingTypes.WASH;
  return washes && allowed ? choose(base, hasDryLevelAllowedFunc(base) ? 'dryLevelAllowed' : 'dryLevel', OFF) : base;
}

/** A dryer always needs both: a time with the level that means "by time", or a level with its duration. */
export const changeTreskOptions = (cycle: TreskCycle, selected: ProgramCommand, choices: readonly OptionChoice[]) =>
  choices.reduce((before, { id, value }) => {
    if (!isTD(cycle.appliance.applianceTypeName) || (id !== 'dryTimeMM' && id !== 'dryLevel'))
      return choose(before, id, value);
    const timed = choose(before, 'dryTimeMM', id === 'dryTimeMM' ? value : minutesText(cycle));
    return choose(timed, 'dryLevel', id === 'dryLevel' ? value : BY_TIME);
  }, selected);

/** The command as the appliance is to get it. */
export function buildTreskCommand(cycle: TreskCycle, selected: ProgramCommand, dryOn: boolean): ProgramCommand {
  const { appliance, program, minutes } = cycle;
  const { applianceTypeName: type, series } = appliance;
  const { dryLevel, dryTime } = selected.command.parameters;
  const isTimed = isTD(type) && minutes && (Number(dryLevel) > 0 || Number(dryTime) > 0);
  const timed = isTimed ? activeDryTimeMMForTD(selected, String(minutes)) : selected;
  const built = activeDrying(dryOn, timed, isTD4k1(type, series));
  if (!isPlovendar(series)) return built;

  const ruled = updateTreskProgramRulesParameters({
    ...built.command,
    activeAppliance: appliance,
    originalCommand: program,
  });
  const keepsAllowedLevel = 'dryLevelAllowed' in program.parameters;
  const parameters = keepsAllowedLevel ? ruled.parameters : without(ruled.parameters, 'dryLevelAllowed');
  return { ...built, command: { ...built.command, ...ruled, parameters } };
}

/** Six hours of turning the drum now and then. */
export const ANTI_CREASE_MINUTES = '360';

/** The one control against creases: a time where the program has one, else a flag. */
export function antiCreaseOf({ command: { parameters } }: ProgramCommand) {
  const [key, on] =
    'antiCreaseTime' in parameters ? ['antiCreaseTime', ANTI_CREASE_MINUTES] : ['permanentPressStatus', '1'];
  const isActive = isOn(parameters[key]);
  return { isAvailable: key in parameters, isOn: isActive, toggled: { [key]: isActive ? OFF : on } };
}
