import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { ancillaryValues } from '@/appliances/model/commandValues';
import { strippedProgram } from '@/programs/engine/model/definitions';

/**
 * The load in kg for a drum that is filled to this percentage, rounded to 0.5. The capacity is the largest load of all
 * drying programs.
 */
export function dryLoadOf(programs: ApplianceCommands['startProgram'], percentage: number) {
  const loads = Object.values(programs ?? {}).map(
    (program) => Number(ancillaryValues(strippedProgram(program).ancillaryParameters).suggestedLoadD) || 0,
  );
  const capacity = Math.max(0, ...loads);
  return capacity > 0 ? Math.max(0.5, Math.round((capacity * percentage) / 50) / 2) : undefined;
}
