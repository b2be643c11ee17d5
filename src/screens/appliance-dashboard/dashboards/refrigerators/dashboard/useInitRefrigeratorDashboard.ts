import { useLayoutEffect } from 'react';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch } from '@/app/core/hooks';
import { foodListsSlice } from '../../food/state/foodListsSlice';
import { useInventoryError } from '../../food/useInventoryError';
import { useLoadInventory } from '../../food/useStoredFood';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';

const { retrieveFoodCategoryRefrigerator, retrieveFoodCategoryTarNix, retrieveFoodCategoryTemperature } =
  foodListsSlice.actions;

/** Loads the food data for the active appliance's cards, once per dashboard. */
export function useInitRefrigeratorDashboard() {
  const dispatch = useAppDispatch();
  const { macAddress, vtRoomTarNix } = useRefrigeratorStatus();
  useLoadInventory(macAddress);
  // Food can be added from here, and its page left before the response.
  useInventoryError();
  // A layout effect also runs when the dashboard is back from below another refrigerator's page.
  useLayoutEffect(() => {
    if (!vtRoomTarNix) return;
    dispatch(retrieveFoodCategoryRefrigerator());
    dispatch(retrieveFoodCategoryTarNix(macAddress));
    dispatch(retrieveFoodCategoryTemperature());
  }, [dispatch, macAddress, vtRoomTarNix]);

  const isReading = useLoader('inventoryRefrigeratorLoading');
  const isProcessing = useLoader('processingListItems');
  return { isLoading: isReading || isProcessing };
}
