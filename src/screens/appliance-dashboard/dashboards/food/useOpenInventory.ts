/*
 * Writes the filters into the store first and then navigates to the inventory tab, so that they
 * are in place when it opens.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { getOrders, NO_FILTERS } from './model/filters';
import { initialTabViewSmartStorage } from './model/initialTabViewSmartStorage';
import { smartInventorySlice } from './state/smartInventorySlice';

/** Opens an appliance's inventory with all its food, or that of one place, optionally sorted by expiry date. */
export function useOpenInventory(macAddress: string) {
  const dispatch = useAppDispatch();
  const { orders } = useAppSelector((state) =>
    smartInventorySlice.selectors.getSmartInventoryFilters(state, macAddress),
  );
  return ({ place, byExpiry = false }: { place?: string; byExpiry?: boolean } = {}) => {
    // Filters from before are dropped, but their sort order stays unless byExpiry replaces it.
    // With place 'fridge', positions becomes one selected entry with 'fridge' as both id and name.
    // Without a place, the last spread adds nothing.
    const filters = {
      ...NO_FILTERS,
      orders: byExpiry ? getOrders('expirationDate', 'asc') : orders,
      ...(place && { positions: [{ id: place, name: place, selected: true }] }),
    };
    dispatch(smartInventorySlice.actions.setSmartInventoryFilters({ macAddress, filters }));
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
      screen: Screen.SmartStorage,
      initialTab: initialTabViewSmartStorage.INVENTORY,
    });
  };
}
