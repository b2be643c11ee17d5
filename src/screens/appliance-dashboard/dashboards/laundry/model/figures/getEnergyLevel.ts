/*
 * Finds a command's energy level by trying sources in a fixed order, and the first that applies
 * wins. An efficiency stated in the overrides comes before any calculation, then the dishwasher
 * table, then the dryer's settings. Other commands get a level from their minutes and temperature,
 * or 0 if the definition or the selected parameters are missing.
 */
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isDW, isTD } from '@/appliances/model/ApplianceType';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { calculateEnergyLabelTD, energyEfficiencyDWfunction } from './energyLabels';
import { getCycleEnergyLevel } from './energyLevel';

/** The computed level of any type's command, unless the overrides state one. */
export function getEnergyLevel(
  applianceType: string | undefined,
  program: CommandDefinition | undefined,
  dishwasherTable: { programs?: readonly unknown[] } | null | undefined,
  selected: CommandSource | null | undefined,
  minutes: number | undefined,
  dryLevel?: unknown,
  dryTime?: unknown,
  overrideKey?: string,
  overrides?: Readonly<Record<string, { efficiency?: string } | undefined>>,
): number | string {
  const stated = overrideKey && overrides?.[overrideKey]?.efficiency;
  const command = selected?.command;
  if (stated) return stated;
  // A dishwasher without a table isn't settled here: it falls through to the general calculation
  // at the end.
  if (isDW(applianceType) && dishwasherTable) return energyEfficiencyDWfunction(dishwasherTable.programs, command);
  if (isTD(applianceType)) return calculateEnergyLabelTD(dryLevel, dryTime, command?.programName);
  const isKnown = program?.ancillaryParameters && program.remainingTimes && command?.parameters;
  return isKnown ? getCycleEnergyLevel(minutes, selected, program.parameters?.temp) : 0;
}
