import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { WIDGET } from '../model/inventoryKey';

export function goToInventory(macAddress: string) {
  const { navigate, isOpen } = NavigationService;
  if (macAddress !== WIDGET) navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.SmartStorage });
  else navigate(isOpen(Screen.HubSmartInventoryWidget) ? Screen.HubSmartInventoryWidget : Screen.SmartInventoryWidget);
}
