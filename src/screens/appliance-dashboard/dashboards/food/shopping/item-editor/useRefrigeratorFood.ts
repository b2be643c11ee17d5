import { useMemo } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isREFTelvoza } from '../../model/refrigeratorInventoryUtils';
import { getPlacesAsLists } from '../../state/inventoryView';
import { useInventoriesREF } from '../../useInventoriesREF';
import { useInventoryError } from '../../useInventoryError';
import { useKitchen } from '../useKitchen';

/** The places of the active refrigerator that food can be added to, and the known foods. */
export function useRefrigeratorFood() {
  const appliance = useAppSelector(appliancesSlice.selectors.getActiveAppliance);
  const macAddress = appliance?.macAddress ?? '';
  const known = useKitchen(macAddress);
  const ofAppliance = useAppSelector((state) => getPlacesAsLists(state, macAddress));
  const offered = useInventoriesREF(appliance, ofAppliance);
  useInventoryError();

  // That series only has its two zones, and no places of the person's own.
  const hasOwnPlaces = !isREFTelvoza(appliance?.seriesVersion);
  const places = useMemo(
    () => offered.filter(({ type }) => hasOwnPlaces || type === 'fridge' || type === 'freezer'),
    [offered, hasOwnPlaces],
  );
  return { macAddress, kitchen: { ...known, places }, hasOwnPlaces };
}
