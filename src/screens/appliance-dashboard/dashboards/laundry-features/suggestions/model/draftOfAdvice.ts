import { numberOf } from '@/app/core/units';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { isKW63 } from '@/appliances/model/laundryTraits';
import { offerOf } from '@/appliances/model/offers';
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

/** Each service has its own names for the programs. */
const mappings = {
  laundry: getMappedGarmentCommand,
  // For a laundry centre, the unit's name is a prefix of the program's name.
  laundryPhoto: ({ prName }, commands) =>
    getMappedSnapAndWashWM_WDCommand({ prName }, commands) ??
    getMappedSnapAndWashWM_WDCommand({ prName: `WM_${prName}` }, commands),
  dishes: (advice, commands) =>
    getMappedGuidedWashingDWCommand(advice, commands, advice.halfLoad, advice.prName?.split('.')[2]),
  dishesPhoto: getMappedSnapAndWashDWCommand,
} satisfies Record<string, Mapping>;
export type AdviceKind = keyof typeof mappings;

/** The codes from iron dry to extra dry, on dryers whose codes start at 12. */
const highLevels = { kw63: ['12', '13', '14', '15'], others: ['12', '14', '13', '15'] };

function ownDryLevel(machine: Machine, programName: string, level: number) {
  const offered = valuesOf(cycleOf(machine, programName).program.parameters.dryLevel);
  const high = highLevels[isKW63(machine.appliance.series) ? 'kw63' : 'others'][level - 1];
  return [String(level), high].find((value) => value !== undefined && offered.includes(value)) ?? String(level);
}

/**
 * The services don't know what each model's programs offer. Instead of a suggested temperature or spin speed that is
 * missing, the next lower one protects the laundry, which the program's default may not. So does a dryer's lower heat.
 */
function gentle(machine: Machine, selected: ProgramCommand, { tempLevel }: ProgramAdvice): ProgramCommand {
  const { programName, parameters } = selected.command;
  const { program } = cycleOf(machine, programName);
  const heat = tempLevel && Math.min(tempLevel, numberOf(parameters.tempLevel) ?? tempLevel);
  const suggested = { temp: parameters.temp, spinSpeed: parameters.spinSpeed, tempLevel: heat };
  const changes = Object.entries(suggested).flatMap(([name, suggestion]) => {
    const wanted = numberOf(suggestion);
    const offer = offerOf(program.parameters[name]);
    const value = wanted === undefined ? undefined : (offer.findLast((each) => each <= wanted) ?? offer[0]);
    return value === undefined ? [] : [[name, String(value)] as const];
  });
  return withParameters(selected, Object.fromEntries(changes));
}

/**
 * The suggestion as a draft that this machine can run. Other values that its program doesn't support are replaced by the
 * program's defaults. A washer-dryer only dries if that was suggested. Undefined if there is no matching program.
 */
export function draftOfAdvice(machine: Machine, kind: AdviceKind, advice: ProgramAdvice) {
  const mapped = mappings[kind](advice, machine.commands);
  if (!mapped) return undefined;
  const selected = kind === 'laundry' ? gentle(machine, mapped, advice) : mapped;
  const { suggestedProgramName: _, ...command } = selected.command;
  if (!advice.dryLevel) return openDraft(machine, { command }, { isOnlyWashing: true });
  const dryLevel = ownDryLevel(machine, command.programName, advice.dryLevel);
  const drying = { dryLevel, dryLevelAllowed: dryLevel, dryProgFlag: '1' };
  return openDraft(machine, withParameters(selected, drying));
}
