import { useMemo } from 'react';
import type { Appliance } from '@/appliances/model/Appliance';
import type { FoodList } from '@/services/model/records/foodRecords';
import { getCurrentTempUpRightRef, isTirrovaneUpright } from './model/refrigeratorInventoryUtils';

/** The lists to show: of a convertible upright only a person's own, and the one that suits its temperature. */
export function useInventoriesREF(appliance: Appliance | undefined, foodLists: readonly FoodList[]) {
  const isConvertible = isTirrovaneUpright(appliance?.seriesVersion);
  const kept = getCurrentTempUpRightRef(appliance) >= 0 ? 'fridge' : 'freezer';
  return useMemo(
    () => (isConvertible ? foodLists.filter(({ type }) => type === 'custom' || type === kept) : foodLists),
    [foodLists, isConvertible, kept],
  );
}
