/*
 * Turns a cycle's figures into the items of a summary sheet. Each figure first becomes a text, and
 * an item is made only where that text isn't empty.
 */
import type { PersistentSheetItem } from '@/_shared/design-system/model/SheetProps';
import { translate } from '@/app/core/translate';
import type { CycleFigures } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/cycleFigures';
import { formattedDuration } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/durationTexts';
import { getLoadCapacityWithKg } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/loadCapacity';
import { getEfficiencyLabel } from '../../model/getEfficiencyLabel';
import { resultText } from './detailText';

export function efficiencyText(level: number) {
  // A level without a label isn't translated; the empty result goes back, and the item is dropped.
  const label = getEfficiencyLabel(level);
  return label && translate(label);
}

/** The summary of a program as it's set. What isn't known is left out. */
export function getBottomSheetData({ loadCapacity, energy, water, minutes }: CycleFigures): PersistentSheetItem[] {
  // Zero minutes count as unknown, like a missing duration.
  const items = [
    ['icon.cross.weight', 'LOAD_CAPABILITY', getLoadCapacityWithKg(loadCapacity)],
    ['icon.wash.energy-efficiency', 'ENERGY_EFFICIENCY', efficiencyText(energy)],
    ['icon.wash.water-efficiency', 'WATER_EFFICIENCY', efficiencyText(water)],
    ['icon.cross.time', 'CYCLE_DURATION', minutes ? formattedDuration(minutes, true) : undefined],
  ] as const;
  // Ids follow the place in the full list, so they don't shift when an item is missing: without a
  // load, energy keeps id 2.
  return items.flatMap(([iconMonochromeName, name, value], index) =>
    value ? [{ id: String(index + 1), iconMonochromeName, title: resultText(name), value }] : [],
  );
}
