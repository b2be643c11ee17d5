import { useMemo } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import type { Appliance } from '@/appliances/model/Appliance';
import { getIsUpright } from '@/appliances/state/applianceFacts';
import type { FoodList } from '@/services/model/records/foodRecords';
import { getCurrentTempUpRightRef } from './model/refrigeratorInventoryUtils';

/**
 * The food lists to show. A convertible upright has the person's own lists, and the fridge's or the freezer's depending
 * on its temperature.
 */
export function useInventoriesREF<List extends Pick<FoodList, 'type'>>(
  appliance: Appliance | undefined,
  foodLists: readonly List[],
) {
  const isConvertible = useAppSelector(getIsUpright);
  const kept = getCurrentTempUpRightRef(appliance) >= 0 ? 'fridge' : 'freezer';
  return useMemo(
    () => (isConvertible ? foodLists.filter(({ type }) => type === 'custom' || type === kept) : foodLists),
    [foodLists, isConvertible, kept],
  );
}
