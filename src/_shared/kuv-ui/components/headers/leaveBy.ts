import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen, Screen } from '@/app/core/Screen';
import type { DefaultHeaderProps } from './DefaultHeaderProps';

/**
 * The default action of the back button: to the previous page, else to the open appliance's dashboard, else to the
 * list.
 */
export function leaveBy({ backToDashboard, activeApplianceType, lastScreenInTabView }: DefaultHeaderProps) {
  if (!backToDashboard && NavigationService.getNavigation()?.canGoBack()) return NavigationService.goBack();
  if (!activeApplianceType) return NavigationService.navigate(CoreScreen.MyAppliances);
  const params = lastScreenInTabView ? { screen: lastScreenInTabView } : undefined;
  return NavigationService.navigate(Screen.ApplianceDashboardWithTab, params);
}
