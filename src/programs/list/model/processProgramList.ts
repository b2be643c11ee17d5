/*
 * Adds display texts to list entries. Each entry is copied and keeps its raw figures, so the
 * result can still be sorted by them.
 */
import { isDW } from '@/appliances/model/ApplianceType';
import { formattedDuration } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/durationTexts';
import { paseLoadCapacityDW } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/loadCapacity';
import type { ProgramListEntry } from '../../model/ProgramListEntry';
import { shownTitle } from './sortRules';

export interface ShownProgram extends ProgramListEntry {
  finalTitle: string;
  /**
   * "0" stands for an entry without an energy level.
   */
  finalEnergyValue: string;
  /**
   * For a dishwasher, the half-load value takes precedence over the load; other appliances show
   * the load unchanged, which may be undefined.
   */
  finalLoadCapacity?: string;
  formattedDuration: string;
}

/** Gives each entry the texts of its row. */
export const processProgramList = (list: readonly ProgramListEntry[], applianceType: string | undefined) =>
  list.map((entry): ShownProgram => ({
    ...entry,
    finalTitle: shownTitle(entry),
    finalEnergyValue: String(entry.energyEfficiency ?? 0),
    finalLoadCapacity: isDW(applianceType)
      ? paseLoadCapacityDW(entry.halfLoad ?? entry.loadCapacity)
      : entry.loadCapacity,
    formattedDuration: formattedDuration(entry.duration),
  }));
