import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { textsOf } from '@/programs/engine/model/values';
import { valueFor } from '../../options/model/cookingSettings';
import { isTooHot, openCookingDraft } from './cookingDraft';
import { temperatureCap, type ProbeFacts } from './probeRules';
import { isAtOvenOnly } from './programFamilies';

export interface ProbesAtHand extends Omit<ProbeFacts, 'withProbe'> {
  /** Among the probes that the oven reports. */
  ids: readonly string[];
  /** The probes with an empty battery. */
  drainedIds?: readonly string[];
}

/**
 * The text key of why a program can't be started directly from a list, with its default settings or with those of an
 * earlier command.
 */
export function startProblem(program: CommandDefinition | undefined, probes: ProbesAtHand, sent: CommandSource = {}) {
  if (!program) return 'LAUNDRY.UNKNOWN_PROGRAM';
  const values = textsOf(sent.command?.parameters);
  if (isAtOvenOnly(program) && !Number(values.recipeId)) return 'COOKING_START.AT_THE_OVEN';

  const withProbe = !!valueFor('PROBE', values);
  const isItsProbe = (id: string) => !Number(values.idEmployedProbe1) || id === values.idEmployedProbe1;
  if (withProbe && !probes.isWiredProbeConnected && !probes.ids.some(isItsProbe)) return 'COOKING_DETAIL.PROBE_GONE';
  if (withProbe && probes.drainedIds?.includes(probes.ids.find(isItsProbe) ?? ''))
    return 'OV.COMMON.PROBE_OUT_OF_BATTERY';

  const draft = openCookingDraft(sent, program);
  const cap = temperatureCap(draft, program, { ...probes, withProbe });
  return isTooHot(draft, { program, maxTemperatureFromProgramRules: cap }) ? 'COOKING_START.TOO_HOT' : undefined;
}
