/*
 * Turns a proposed cycle into a command's text parameters, opens a draft from them within the
 * program's definition, and then adds the probe if cycle, program and target permit it.
 */
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { SuggestedCycle } from '@/services/model/records/guidedCooking';
import { offerFor } from '../../../ovens/options/model/cookingSettings';
import { nearestIn } from '@/appliances/model/offers';
import {
  openCookingDraft,
  takesProbe,
  withProbeChoice,
  type ProbeChoice,
} from '../../../ovens/programs/model/cookingDraft';

/** A proposal as a draft for the microwave: the duration in seconds, all values within the program's bounds. */
export function microwaveDraft(
  cycle: SuggestedCycle,
  program: CommandDefinition | undefined,
  probe: Partial<ProbeChoice>,
  weight: number | undefined,
) {
  // The cycle gives minutes, so a programTime of 12 becomes '720'. A power of 0 is kept as '0',
  // while a temperature of 0 becomes empty like a missing one.
  const { prName: programName, temperature, power, programTime, preheating } = cycle;
  const parameters = {
    tempSel: String(temperature || ''),
    powerSel: String(power ?? ''),
    prTime: programTime ? String(programTime * 60) : '',
    preheatStatus: preheating ? '1' : '0',
    weight: String(weight ?? ''),
  };
  const draft = openCookingDraft({ command: { programName, parameters } }, program);
  const isAllowed = cycle.canProbeBeUsed && takesProbe({ program });
  // Without a target the draft is returned as opened, with no probe choice added.
  const target = isAllowed && probe.target && nearestIn(offerFor('PROBE', { program }), probe.target);
  return target ? withProbeChoice(draft, program, { ...probe, target }) : draft;
}
