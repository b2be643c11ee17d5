import { numberOf } from '@/app/core/units';
import type { CommandDefinition, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { entryAt, firstGiven, readTable } from '@/programs/engine/model/values';

/** The data about the probe that the rules depend on. */
export interface ProbeFacts {
  supportsWiredProbe: boolean;
  isWiredProbeConnected: boolean;
  /** The program is set to use the probe. */
  withProbe: boolean;
}

const WITHOUT = 0;
const WITH = 1;

/** The rules may be plain, or still wrapped in their definition's `fixedValue`. */
function ruleAt(programRules: unknown, parameter: string, condition: string, index: number): unknown {
  const rule = entryAt(readTable(entryAt(programRules, 'fixedValue') ?? programRules), parameter, condition);
  return Array.isArray(rule) ? rule[index] : entryAt(rule, index);
}

function limitOf({ command }: CommandSource, index: typeof WITHOUT | typeof WITH) {
  const limit = ruleAt(command?.ancillaryParameters?.programRules, 'tempSel', 'probe', index);
  const text = firstGiven(entryAt(limit, 'maximumValue')) ?? '';
  return text.length > 1 ? numberOf(text) : undefined;
}

export const isMaximumTemperatureForNoProbeDefined = (program: CommandSource) =>
  limitOf(program, WITHOUT) !== undefined;
export const isMaximumTemperatureForProbeDefined = (program: CommandSource) => limitOf(program, WITH) !== undefined;

/** The highest allowed temperature, which is lower with a probe. 0 means no limit. */
export function temperatureCap(selected: CommandSource, program: CommandDefinition | undefined, facts: ProbeFacts) {
  const { supportsWiredProbe, isWiredProbeConnected, withProbe } = facts;
  const hasPlainLimit = isMaximumTemperatureForNoProbeDefined(selected);
  const hasProbeLimit = isMaximumTemperatureForProbeDefined(selected);
  const rules = [
    // Without a plug, too: a probe that has no wire may be taken for one that was pulled out.
    [(isWiredProbeConnected || withProbe) && hasProbeLimit, WITH],
    [supportsWiredProbe && !isWiredProbeConnected && hasPlainLimit, WITHOUT],
    [!withProbe && hasPlainLimit, WITHOUT],
  ] as const;
  const rule = rules.find(([applies]) => applies);
  const limit = rule && limitOf(selected, rule[1]);
  const { typology, maximumValue } = program?.parameters?.tempSel ?? {};
  return limit ?? (typology === 'range' ? (numberOf(maximumValue) ?? 0) : 0);
}

const isDefinition = (value: unknown): value is ParameterDefinition => typeof entryAt(value, 'typology') === 'string';

/** The allowed core temperatures while the probe is connected. */
export function connectedProbeTargets(program: CommandDefinition | undefined) {
  const rules = program?.ancillaryParameters?.programRules;
  const targets = ruleAt(rules, 'tempSelEmployedProbe1', '@connectionStatusEmployedProbe1', WITH);
  return isDefinition(targets) ? targets : undefined;
}
