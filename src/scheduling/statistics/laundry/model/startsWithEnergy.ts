/*
 * Picks the starts of one laundry unit's programs out of an untyped command history and adds the
 * energy expected for them. Entries of another unit, or without a name or a time, are dropped
 * silently.
 */
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { isOfUnit } from '@/appliances/model/laundryUnits';
import type { ProgramsRequest } from '@/services/model/records/statistics';
import { energyOfStart } from '../../../smart-energy/model/energyOfStart';
import type { SectionProps } from './SectionProps';

const isEntry = (entry: unknown): entry is CommandHistory => typeof entry === 'object' && entry !== null;

/** The programs in these commands without duplicates, the latest first, with their expected energy in kWh. */
export function startsWithEnergy(
  history: readonly unknown[],
  appliance: SectionProps['activeAppliance'],
  { unit = '' }: ProgramsRequest,
  commands: ApplianceCommands | undefined,
) {
  const starts = history.filter(isEntry).flatMap(({ command, timestampAccepted }) => {
    // The command's own time wins; `timestampAccepted` steps in just when that is undefined.
    const { commandName, programName, timestamp = timestampAccepted } = command ?? {};
    if (commandName !== 'startProgram' || !programName || !timestamp || !isOfUnit(programName, unit)) return [];
    return [{ programName, timestamp, kWh: energyOfStart(appliance.applianceTypeName, { ...command }, commands).kWh }];
  });
  // The key is the timestamp, so of two starts with the same one the later in `history` is kept.
  // Comparing as text gives the order of time as long as the timestamps share a format.
  return [...new Map(starts.map((start) => [start.timestamp, start])).values()].sort((a, b) =>
    b.timestamp.localeCompare(a.timestamp),
  );
}
