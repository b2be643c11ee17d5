import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import {
  getCurrentTempUpRightRef,
  isFreezer,
  isREFTelvoza,
  isTirrovaneUpright,
} from '../../model/refrigeratorInventoryUtils';
import { foodListsSlice } from '../../state/foodListsSlice';
import { useInventoriesREF } from '../../useInventoriesREF';
import { useInventoryError } from '../../useInventoryError';
import type { Refrigerator } from '../model/foodForm';
import { useKnownFoods } from '../useKnownFoods';

const { actions, selectors } = foodListsSlice;

/** The active refrigerator's food lists, those that food can be added to, and the catalogue. */
export function useRefrigeratorFood() {
  const dispatch = useAppDispatch();
  const appliance = useAppSelector(appliancesSlice.selectors.getActiveAppliance);
  const macAddress = appliance?.macAddress ?? '';
  const foodListsRefrigerator = useAppSelector((state) => selectors.getFoodListRefrigerator(state, macAddress));
  const foodItemsRefrigerator = useKnownFoods();
  useEffect(() => void dispatch(actions.retrieveInventoryFoodList(macAddress)), [dispatch, macAddress]);
  useInventoryError();

  const isConvertible = isTirrovaneUpright(appliance?.seriesVersion);
  const convertibleDegrees = isConvertible ? getCurrentTempUpRightRef(appliance) : undefined;
  const fridge: Refrigerator = {
    foodListsRefrigerator,
    foodItemsRefrigerator,
    convertibleDegrees,
    isFreezer: !isConvertible && isFreezer(appliance?.applianceTypeName),
  };
  // That series only has its two zones, and no lists of the person's own.
  const hasOwnLists = !isREFTelvoza(appliance?.seriesVersion);
  const offered = useInventoriesREF(appliance, foodListsRefrigerator)
    .filter(({ type }) => hasOwnLists || type === 'fridge' || type === 'freezer')
    .filter(({ type }) => !fridge.isFreezer || type === 'freezer' || type === 'custom');
  return { macAddress, fridge, offered, hasOwnLists };
}
