/*
 * Opens the inventory tab or the shopping lists tab, in a widget screen for the home and within
 * the appliance dashboard otherwise.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { initialTabViewSmartStorage as Tab } from '../model/initialTabViewSmartStorage';
import { WIDGET } from '../model/inventoryKey';

/** Any key other than `WIDGET` means the active appliance. */
function openStorage(initialTab: Tab, macAddress?: string) {
  const { navigate, isOpen } = NavigationService;
  // If the hub's widget screen isn't open, the plain one is used, whether or not that is open.
  const widget = isOpen(Screen.HubSmartInventoryWidget) ? Screen.HubSmartInventoryWidget : Screen.SmartInventoryWidget;
  if (macAddress === WIDGET) navigate(widget, { initialTab });
  else navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.SmartStorage, initialTab });
}

export const openInventory = (macAddress?: string) => openStorage(Tab.INVENTORY, macAddress);
export const openShoppingLists = (macAddress?: string) => openStorage(Tab.SHOPPINGLIST, macAddress);
