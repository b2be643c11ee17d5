import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { WIDGET } from '../model/inventoryKey';

/** The question that leads there may lie above a page of another appliance by now. */
export function goToInventory(macAddress: string) {
  const { navigate, isOpen } = NavigationService;
  if (macAddress !== WIDGET) navigate(Screen.ApplianceDashboardWithTab, { macAddress, screen: Screen.SmartStorage });
  else navigate(isOpen(Screen.HubSmartInventoryWidget) ? Screen.HubSmartInventoryWidget : Screen.SmartInventoryWidget);
}
