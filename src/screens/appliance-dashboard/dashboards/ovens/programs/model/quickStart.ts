import { numberOf } from '@/app/core/units';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import type { Values } from '@/programs/engine/model/ProgramCommand';
import { without } from '@/programs/engine/model/values';

/** A program's default settings. For ovens with manual preheating, the preheating time is added to the duration. */
export function quickStartParameters(mapped: Values, program: CommandDefinition, isPreheatManual: boolean): Values {
  const { prCode, preheatStatus, tempSel, prTime } = mapCommandParameters(program.parameters);
  const ancillaries = mapCommandParameters(program.ancillaryParameters);
  const probe = mapped.zoneEmployedProbe1 === '0' && { tempSelEmployedProbe1: '0' };
  const parameters = { ...mapped, ...probe, prCode, preheatStatus, tempSel, prTime };
  if (!isPreheatManual) return parameters;

  const longest = numberOf(program.parameters?.prTime?.maximumValue) ?? Infinity;
  const withPreheating = Math.min((numberOf(prTime) ?? 0) + (numberOf(ancillaries.preheatTime) ?? 0), longest);
  return {
    ...without(parameters, 'preheatStatus'),
    ...(ancillaries.preheatStatus === '1' && { prTime: String(withPreheating) }),
  };
}
