import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { isKW63 } from '@/appliances/model/laundryTraits';
import {
  getMappedGarmentCommand,
  getMappedGuidedWashingDWCommand,
  getMappedSnapAndWashDWCommand,
  getMappedSnapAndWashWM_WDCommand,
} from '@/programs/engine/model/commands/suggestedCommands';
import { valuesOf } from '@/programs/engine/model/definitions';
import { openDraft } from '@/programs/engine/model/draft/openDraft';
import { cycleOf, type Machine } from '@/programs/engine/model/draft/ProgramDraft';
import { withParameters, type ProgramCommand } from '@/programs/engine/model/ProgramCommand';
import type { ProgramAdvice } from '@/services/model/records/programAdvice';

type Mapping = (advice: ProgramAdvice, commands: ApplianceCommands) => ProgramCommand | null;

/** Each service names programs in its own way. */
const mappings = {
  laundry: getMappedGarmentCommand,
  // A laundry centre writes the unit before the name.
  laundryPhoto: ({ prName }, commands) =>
    getMappedSnapAndWashWM_WDCommand({ prName }, commands) ??
    getMappedSnapAndWashWM_WDCommand({ prName: `WM_${prName}` }, commands),
  dishes: (advice, commands) =>
    getMappedGuidedWashingDWCommand(advice, commands, advice.halfLoad, advice.prName?.split('.')[2]),
  dishesPhoto: getMappedSnapAndWashDWCommand,
} satisfies Record<string, Mapping>;
export type AdviceKind = keyof typeof mappings;

/** From iron dry to extra dry, on dryers that count from 12. */
const highLevels = { kw63: ['12', '13', '14', '15'], others: ['12', '14', '13', '15'] };

function ownDryLevel(machine: Machine, programName: string, level: number) {
  const offered = valuesOf(cycleOf(machine, programName).program.parameters.dryLevel);
  const high = highLevels[isKW63(machine.appliance.series) ? 'kw63' : 'others'][level - 1];
  return [String(level), high].find((value) => value !== undefined && offered.includes(value)) ?? String(level);
}

/**
 * The advice as this machine can run it: values that its program lacks give way to the program's own. A washer-dryer
 * dries only where that was advised. Nothing when it has no such program.
 */
export function draftOfAdvice(machine: Machine, kind: AdviceKind, advice: ProgramAdvice) {
  const selected = mappings[kind](advice, machine.commands);
  if (!selected) return undefined;
  const { suggestedProgramName: _, ...command } = selected.command;
  if (!advice.dryLevel) return openDraft(machine, { command }, { isOnlyWashing: true });
  const dryLevel = ownDryLevel(machine, command.programName, advice.dryLevel);
  const drying = { dryLevel, dryLevelAllowed: dryLevel, dryProgFlag: '1' };
  return openDraft(machine, withParameters(selected, drying));
}
