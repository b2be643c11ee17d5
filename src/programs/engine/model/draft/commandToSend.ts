import { isDW, isNC, isTD } from '@/appliances/model/ApplianceType';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { checkDryAndAutodoseOptions } from '../commands/checkDryAndAutodoseOptions';
import { strippedProgram } from '../definitions';
import { withParameters, type CommandSource, type ProgramCommand } from '../ProgramCommand';
import { buildTreskCommand, changeTreskOptions, enterTreskProgram } from '../tresk/payloadRules';
import { OFF, ON } from '../values';
import { openDraft, type Opening } from './openDraft';
import { commandOf, cycleOf, type Machine, type ProgramDraft } from './ProgramDraft';
import { figuresOf } from './readDraft';

function forTresk(machine: Machine, draft: ProgramDraft): ProgramCommand {
  const { programName, parameters, parametersUIScreen } = draft.command;
  const cycle = { ...cycleOf(machine, programName), minutes: figuresOf(machine, draft).minutes };
  const { value: drying, selectedDependency: id } = parametersUIScreen.drying ?? {};
  const choices = isTD(cycle.type) && id && id !== 'dryTime' ? [{ id, value: parameters[id] ?? '' }] : [];
  const chosen = changeTreskOptions(cycle, enterTreskProgram(cycle, commandOf(draft)), choices);
  return buildTreskCommand(cycle, chosen, drying === ON);
}

const SWITCHES = ['autoDetergentStatus', 'autoSoftenerStatus'];

/** Washers that dose by level, or from more tanks, lack both switches. An "off" could end all their dosing. */
const hasSwitches = ({ commands }: Machine) =>
  Object.values(commands.startProgram ?? {})
    .map(strippedProgram)
    .some(({ parameters }) => SWITCHES.some((name) => parameters[name]));

function forPlatform(machine: Machine, draft: ProgramDraft): ProgramCommand {
  const { programName, ancillaryParameters, parametersUIScreen: records } = draft.command;
  const { type, isTresk } = cycleOf(machine, programName);
  if (isTresk) return forTresk(machine, draft);

  const selected = commandOf(draft);
  if (isDW(type) || isNC(type) || ancillaryParameters.programType === WashingTypes.DRY) return selected;
  const shown = (key: string) => (records[key]?.isVisible ? selected.command.parameters[key] : undefined);
  // Also where the program has no dosing, such as a rinse: the washer would keep its last setting.
  const autodose = hasSwitches(machine) ? Object.fromEntries(SWITCHES.map((name) => [name, shown(name)])) : undefined;
  return { ...selected, command: checkDryAndAutodoseOptions(selected.command, autodose) };
}

/**
 * The draft as the appliance expects it: the values shown, and further parameters that its platform needs. It starts at
 * once, whatever delay its program proposes; only a schedule adds one.
 */
export function commandToSend(machine: Machine, draft: ProgramDraft): ProgramCommand {
  const selected = forPlatform(machine, draft);
  return selected.command.parameters.delayTime ? withParameters(selected, { delayTime: OFF }) : selected;
}

/** For a start straight from a list: the same command as if the program had been opened, whatever was stored. */
export function unopenedToSend(machine: Machine | undefined, source: CommandSource, opening?: Opening): CommandSource {
  const draft = machine && openDraft(machine, source, opening);
  return draft ? commandToSend(machine, draft) : source;
}
