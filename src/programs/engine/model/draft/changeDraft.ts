/*
 * Applies choices to a draft and tells which dishwasher options exclude each other. Changes are
 * folded in order, so each is judged against the draft that the one before it left. One that
 * passes the checks goes through the parameter manager, and settle then turns the result into the
 * draft's new values and records.
 */
import { isDW } from '@/appliances/model/ApplianceType';
import { isFixed } from '../definitions';
import {
  getCompatibleOptionsByOptCompatibilityQ42,
  getCompatibleOptionsByRemainingTimesQ42,
} from '../options/dishOptions';
import { isDiverterLevelOption, isHalfLoadOption } from '../options/halfLoad';
import type { Info } from '../rules/ParameterMaps';
import { withParameters } from '../ProgramCommand';
import { UpdateCommandParametersManager, type Changes } from '../rules/UpdateCommandParametersManager';
import { entryAt, isOn, OFF } from '../values';
import { cycleOf, type Machine, type ProgramDraft } from './ProgramDraft';
import { mustDry, settle, takes } from './settle';

/** A dishwasher's options that are incompatible with those that are on. */
export function blockedOptions(machine: Machine, draft: ProgramDraft): string[] {
  const { commands } = machine;
  const { programName, parameters } = draft.command;
  const { type, program } = cycleOf(machine, programName);
  const keys = Object.values(commands.options ?? {}).filter((key) => key in parameters);
  if (!isDW(type) || !keys.some((key) => isOn(parameters[key]))) return [];
  const compatible = entryAt(program.remainingTimes, 'opts')
    ? [getCompatibleOptionsByRemainingTimesQ42(draft, program, keys, commands)]
    : getCompatibleOptionsByOptCompatibilityQ42(program.ancillaryParameters, commands.applianceModel, draft, keys);
  // An option that is on isn't listed as blocked. One that is off is blocked only if no compatible
  // set has it.
  const blocked = keys.filter((key) => !isOn(parameters[key]) && !compatible.some((options) => options[key]));
  // The other half load and diverter keys would halve the load by another way, so they are blocked
  // along with halfLoad. The set removes keys that are in both lists.
  const halving = Object.keys(parameters).filter((key) => isHalfLoadOption(key) || isDiverterLevelOption(key));
  return blocked.includes('halfLoad') ? [...new Set([...blocked, ...halving])] : blocked;
}

/** The one option that rules another one out, if switching it off is enough. */
export const blockerOf = (machine: Machine, draft: ProgramDraft, blocked: string) =>
  Object.values(machine.commands.options ?? {}).find(
    (key) =>
      isOn(draft.command.parameters[key]) &&
      !blockedOptions(machine, withParameters(draft, { [key]: OFF })).includes(blocked),
  );

export const canSwitchDryingOff = (machine: Machine, draft: ProgramDraft) =>
  !mustDry(cycleOf(machine, draft.command.programName));

function changeOne(machine: Machine, draft: ProgramDraft, key: string, value: string, info?: Info): ProgramDraft {
  const { command } = draft;
  const cycle = cycleOf(machine, command.programName);
  const record = command.parametersUIScreen[key];
  // Switching an option off passes the last check even if it is blocked, as only a value that is
  // on is compared with the blocked options.
  const isRefused =
    !record ||
    draft.isRunning ||
    isFixed(record) ||
    !takes(cycle, key, value) ||
    (key === 'drying' && value === OFF && mustDry(cycle)) ||
    (isOn(value) && blockedOptions(machine, draft).includes(key));
  // The same object comes back, so a caller can recognize a refused change by identity.
  if (isRefused) return draft;

  const { applianceModel } = machine.commands;
  const maps = UpdateCommandParametersManager.init({ ...command, applianceModel }).update({ [key]: value }, info);
  return { ...draft, command: { ...command, ...settle(maps, cycle, { [key]: value }) } };
}

/** Applies the changes one by one, each with its consequences. Changes that the program doesn't allow are ignored. */
export const changeDraft = (machine: Machine, draft: ProgramDraft, changes: Changes, info?: Info) =>
  Object.entries(changes).reduce((before, [key, value]) => changeOne(machine, before, key, value, info), draft);
