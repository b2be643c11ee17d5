import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { textsOf } from '@/programs/engine/model/values';
import { valueFor } from '../../options/model/cookingSettings';
import { isTooHot, openCookingDraft } from './cookingDraft';
import { temperatureCap, type ProbeFacts } from './probeRules';
import { isAtOvenOnly } from './programFamilies';

export interface ProbesAtHand extends Omit<ProbeFacts, 'withProbe'> {
  /** Of those that the oven reports. */
  ids: readonly string[];
  /** Of those whose battery is empty. */
  drainedIds?: readonly string[];
}

/** Why a program can't start without its page, as a text key: with its own settings, or as it was once sent. */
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
