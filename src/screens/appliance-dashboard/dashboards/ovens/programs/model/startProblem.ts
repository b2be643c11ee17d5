/*
 * Checks in a fixed order what keeps a program from starting with the given settings: it's
 * unknown, it's for a start at the oven, its probe isn't at hand, or it would be too hot. The
 * first hit decides the text key, and undefined means that no problem was found.
 */
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { textsOf } from '@/programs/engine/model/values';
import { NO_PROBE, probeAtHand, type ProbesAtHand } from '../../model/probeAtHand';
import { valueFor } from '../../options/model/cookingSettings';
import { isTooHot, openCookingDraft } from './cookingDraft';
import { temperatureCap } from './probeRules';
import { isAtOvenOnly } from './programFamilies';

/**
 * The text key of why a program can't be started directly from a list, with its default settings or with those of an
 * earlier command.
 */
export function startProblem(program: CommandDefinition | undefined, probes: ProbesAtHand, sent: CommandSource = {}) {
  if (!program) return 'LAUNDRY.UNKNOWN_PROGRAM';
  const values = textsOf(sent.command?.parameters);
  // A recipe's number lifts this block: '51' passes, while a missing number (NaN) and '0' are both
  // falsy and don't.
  if (isAtOvenOnly(program) && !Number(values.recipeId)) return 'COOKING_START.AT_THE_OVEN';

  const withProbe = !!valueFor('PROBE', values);
  const { probeObstacle } = probeAtHand(probes, values.idEmployedProbe1);
  if (withProbe && probeObstacle) return probeObstacle === NO_PROBE ? 'COOKING_DETAIL.PROBE_GONE' : probeObstacle;

  const draft = openCookingDraft(sent, program);
  const cap = temperatureCap(draft, program, { ...probes, withProbe });
  return isTooHot(draft, { program, maxTemperatureFromProgramRules: cap }) ? 'COOKING_START.TOO_HOT' : undefined;
}
