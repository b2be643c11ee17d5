/*
 * Navigates to the Recipes tab inside the appliance dashboard, asking for the own section.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

export const openRecipesTab = () =>
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
    screen: Screen.Recipes,
    params: { isOwnSection: true },
  });
